/*
 * Lets the user set product, temperature, cooking time and auto heating for a program, or change
 * one that is running. The four values live in one state object, and each change goes through
 * settle, which may adjust the other values to fit the limits in the props. Submitting validates
 * the picked values and hands the whole object to onSubmit.
 */
import {replaceEqualDeep} from '@tanstack/react-query';
import {useState} from 'react';
import {
  chooseProduct,
  cookingTimesFor,
  isTooCold,
  type MultiCookerPreset,
  type ProgramSettings,
  settle,
  type TimeRange,
} from '@/entities/multi-cooker';
import type {PickerItem} from '@/shared/lib/picker-lists';
import {validatePickerValue} from '@/shared/lib/validators';
import {Box, Switch} from '@/shared/ui/atoms';
import {Button, TextItem} from '@/shared/ui/molecules';
import {OptionField} from '@/shared/ui/organisms';
import {FormPage} from '@/shared/ui/templates';
import {MultiCookerProgramIngredients} from './multi-cooker-program-ingredients/multi-cooker-program-ingredients';

export type MultiCookerProgramSettingsProps = {
  productsList: MultiCookerPreset['products'];
  /**
   * Goes to cookingTimesFor with the rest of the props and the current temperature; the field
   * offers what that returns.
   */
  cookingTimeList: PickerItem[];
  /** Where it is given, great heat is only for a short time. */
  adjustmentRange?: TimeRange[];
  temperatureList: PickerItem[];
  defaultProductId: string;
  defaultTemperature: PickerItem;
  defaultCookingTime: PickerItem;
  defaultAutoHeating: boolean;
  /**
   * Without it the temperature field is hidden and its value goes unchecked, but the default
   * temperature is still part of what onSubmit gets.
   */
  availableTemperatureSetting: boolean;
  availableAutoHeating: boolean;
  /** The program is at work, or waits for its time. */
  isChangeMode: boolean;
  isLoading?: boolean;
  onSubmit: (settings: ProgramSettings) => void;
};

export const MultiCookerProgramSettings = (props: MultiCookerProgramSettingsProps) => {
  const {productsList, isChangeMode} = props;
  // Computed once, on the first render, and kept as the base for telling whether anything changed.
  // Defaults that arrive in later props do not reach the form unless it is mounted anew.
  const [initial] = useState(() => initialSettings(props));
  const [settings, setSettings] = useState(initial);
  const {product, temperature, cookingTime, isAutoHeatingEnabled} = settings;
  // Merges the change into the settings of the current render before settling them, so a new
  // temperature can affect the time and auto heating in the same update.
  const change = (change: Partial<ProgramSettings>) => setSettings(settle({...settings, ...change}, props));

  // Holds errors back until the first press of the button; from then on they follow the values on
  // each render.
  const [isChecked, setIsChecked] = useState(false);
  const errors = {
    temperature: props.availableTemperatureSetting ? validatePickerValue(temperature) : undefined,
    cookingTime: validatePickerValue(cookingTime),
  };
  const submit = () => {
    setIsChecked(true);
    if (!errors.temperature && !errors.cookingTime) props.onSubmit(settings);
  };

  const hasNothingToKeepWarm = isTooCold(temperature);
  // replaceEqualDeep returns its first argument when both are deeply equal, so picking another
  // time and then the first one again counts as unchanged. In change mode the button then
  // disappears again.
  const isChanged = replaceEqualDeep(initial, settings) !== initial;
  return (
    <FormPage
      footer={
        (isChanged || !isChangeMode) && (
          <Button size="large" isLoading={props.isLoading} onPress={submit}>
            {isChangeMode ? 'Изменить' : 'Установить программу'}
          </Button>
        )
      }
    >
      <Box mx="-12px">
        <MultiCookerProgramIngredients
          ingredients={productsList}
          activeIngredient={product}
          disabled={isChangeMode}
          onPress={({id}) => change(chooseProduct(settings, String(id), productsList))}
        />
      </Box>
      {props.availableTemperatureSetting && (
        <OptionField
          label="Температура"
          placeholder="Выберите температуру"
          options={props.temperatureList}
          value={temperature}
          onSelect={temperature => change({temperature})}
          error={isChecked ? errors.temperature : undefined}
        />
      )}
      <OptionField
        label="Время приготовления"
        placeholder="Выберите время приготовления"
        options={cookingTimesFor(temperature, props)}
        value={cookingTime}
        onSelect={cookingTime => change({cookingTime})}
        error={isChecked ? errors.cookingTime : undefined}
      />
      {props.availableAutoHeating && (
        <TextItem
          variant="bold"
          sx={{px: 0}}
          title="Автоподогрев"
          subCaption={
            hasNothingToKeepWarm
              ? 'Автоподогрев работает при температуре выше 80°С'
              : 'Чаша продолжит поддеживать температуру после завершения программы'
          }
          endAndronment={
            <Switch
              value={isAutoHeatingEnabled}
              disabled={hasNothingToKeepWarm}
              onValueChange={isOn => change({isAutoHeatingEnabled: isOn})}
            />
          }
        />
      )}
    </FormPage>
  );
};

const initialSettings = (props: MultiCookerProgramSettingsProps) => {
  const settings = {
    product: props.defaultProductId,
    temperature: props.defaultTemperature,
    cookingTime: props.defaultCookingTime,
    isAutoHeatingEnabled: props.defaultAutoHeating,
  };
  const {productsList, isChangeMode} = props;
  // A running program keeps the values it was given, while a new one first goes through
  // chooseProduct for its default product. Both are settled, so an adjustment made here is not
  // taken for a change by the user.
  return settle(isChangeMode ? settings : chooseProduct(settings, settings.product, productsList), props);
};
