import type {Link} from '@/entities/link';
import type {MultiCooker, MultiCookerEvent, MultiCookerOutcome, MultiCookerTraits} from './multi-cooker';
import {isTaken} from './orders';
import {getIngredientId, type MultiCookerPreset} from './presets';

type TakeRecipe = Extract<MultiCookerEvent, {type: 'takeRecipe'}>;

/** Sets the program that cooks a recipe, by the recipe's own values. */
export const takeRecipe = (
  cooker: MultiCooker,
  {preset, recipe}: TakeRecipe,
  {carrier, model}: MultiCookerTraits,
): MultiCookerOutcome => {
  const {timeHoursRecipe: timeHours = preset.hours, timeMinutesRecipe: timeMinutes = preset.minutes} = recipe;
  const temperature = temperatureOf(preset, recipe.temperatureRecipe, carrier);
  const ingredient = getIngredientId(recipe.ingredientIdRecipe);
  const withHeating = preset.unavailableAutoHeating ? undefined : recipe.isHeatingRecipe === 1;
  const values = {program: preset.id, temperature, timeHours, timeMinutes, ingredient};
  const isHeating = carrier === 'gateway' ? (withHeating ?? false) : withHeating;
  const noDelay = carrier === 'cloud' ? undefined : {delayedHours: 0, delayedMinutes: 0};
  return {
    state: cooker,
    steps: [
      // While it keeps the last food warm, it takes no other program.
      ...(cooker.status === 'HEATING' ? [{send: 'Stop', pause: 100}] : []),
      {send: 'SetFullProgram', values: {...values, ...noDelay, isHeating}, needs: isTaken(model)},
    ],
    done: cooker => ({
      state: {...cooker, timeHours, timeMinutes, isAhead: true},
      remember: {
        programId: preset.id,
        temperature,
        product: ingredient,
        withHeating,
        cookTime: {hours: timeHours, minutes: timeMinutes},
      },
    }),
  };
};

/** A program whose temperature is fixed knows it by itself; only through a gateway it has to be told. */
const temperatureOf = (
  {temperature, unavailableTemperatureSetting}: MultiCookerPreset,
  wanted = temperature,
  carrier: Link['carrier'],
) => {
  if (!unavailableTemperatureSetting) return wanted;
  return carrier === 'gateway' ? temperature : undefined;
};
