import {useNavigation} from '@react-navigation/native';
import {useEffect, useState} from 'react';
import type {RecipePreset} from '@/shared/api';
import {useHandler} from '@/shared/lib/handlers';
import {Snack} from '@/shared/lib/snack';

export type RecipePresetData = ReturnType<typeof parseRecipeData>;

/** What a recipe says of the program that cooks it; it may lack any of it. */
export const parseRecipeData = (preset?: RecipePreset) => {
  const valueNamed = (wanted: string) => preset?.Properties?.find(({Name}) => Name === wanted)?.Value;
  return {
    positionRecipe: preset?.Position,
    presetNameIdRecipe: preset?.PresetNameId,
    ingredientIdRecipe: preset?.IngredientId,
    nameRecipe: preset?.Name,
    temperatureRecipe: valueNamed('temperature'),
    timeMinutesRecipe: valueNamed('timeMinutes'),
    timeHoursRecipe: valueNamed('timeHours'),
    isHeatingRecipe: valueNamed('isHeating'),
  };
};

/** What a person wants of every appliance that cooks; `Preset` is the family's. */
export type CookingEvent<Preset> =
  | {type: 'start' | 'stop'}
  /** Takes over the program of a recipe; it waits for its start. */
  | {type: 'takeRecipe'; preset: Preset; recipe: RecipePresetData};

type Options<Preset> = {
  /** The route's `presets`: the recipe book leads back to the control page with them. */
  recipe?: RecipePreset;
  presets: Preset[];
  /** Whether the appliance could be told now. */
  isReady: boolean;
  /** Reads what the appliance is doing. */
  look: () => Promise<{status: string}>;
  /** The program is over then, and the food is only kept warm: `take` has the appliance stop that, if it must. */
  warmStatus: string;
  take: (preset: Preset, recipe: RecipePresetData) => Promise<unknown>;
};

/**
 * Gives `take` a recipe and the program that cooks it, as soon as both the appliance and the catalogue are there. The route
 * loses the recipe with that: whatever happens to the link, the page or the catalogue later, it is not cooked twice. What
 * is being cooked already is not given up for it. Returns whether that is under way: the page shows nothing to press then,
 * or the program of before could still be started.
 */
export const useRecipeProgram = <Preset extends {presetNameId: string}>({
  recipe,
  presets,
  isReady,
  look,
  warmStatus,
  take,
}: Options<Preset>) => {
  const navigation = useNavigation<{setParams(params: object): void}>();
  const isDue = recipe !== undefined && isReady && presets.length > 0;
  const [isTaking, setIsTaking] = useState(false);
  const takeOver = useHandler(() => {
    setIsTaking(true);
    navigation.setParams({presets: undefined});
    cook().finally(() => setIsTaking(false));
  });
  const cook = async () => {
    const data = parseRecipeData(recipe);
    const preset = presets.find(({presetNameId}) => presetNameId === data.presetNameIdRecipe);
    if (!preset) return;
    const {status} = await look();
    if (['READY', 'NOT_AVAILABLE', warmStatus].includes(status)) await take(preset, data);
    else Snack.info({message: 'Дождитесь завершения программы'});
  };
  useEffect(() => {
    if (isDue) takeOver();
  }, [isDue, takeOver]);
  return isTaking;
};
