import type {Oven, OvenEvent, OvenOutcome, OvenTraits} from './oven';
import {programOfIngredient} from './presets';

type TakeRecipe = Extract<OvenEvent, {type: 'takeRecipe'}>;

/** Sets the program that cooks a recipe, and of the recipe's values those that the program lets anybody set. */
export const takeRecipe = (oven: Oven, {preset, recipe}: TakeRecipe, {can}: OvenTraits): OvenOutcome => {
  const {timeHoursRecipe = 0, timeMinutesRecipe = 0, temperatureRecipe} = recipe;
  const program = programOfIngredient(preset, recipe.ingredientIdRecipe);
  const isHeating = recipe.isHeatingRecipe === 1;
  // The oven keeps what the program does not let anybody set.
  const temperature = preset.unavailableTemperatureSetting ? 0 : (temperatureRecipe ?? 0);
  const time = preset.unavailableTimeSetting
    ? {timeHours: 0, timeMinutes: 0}
    : {timeHours: timeHoursRecipe, timeMinutes: timeMinutesRecipe};
  const settings = [
    {send: 'SetTemperature', values: {temperature}},
    {send: 'SetisHeating', values: {isHeating}},
    {send: 'SetCookingTime', values: time},
  ];
  return {
    state: {...oven, isAhead: true},
    steps: [
      // While it keeps the last food warm, it takes no other program.
      ...(oven.status === 'HEATING' ? [{send: 'Stop', pause: 100}] : []),
      {send: 'SetProgram', values: {program}, needs: 'success'},
      ...settings.filter(({send}) => can(send)),
    ],
    done: oven => ({
      state: oven,
      remember: {
        programId: program,
        temperature: temperatureRecipe,
        cookTime: {hours: time.timeHours, minutes: time.timeMinutes},
        isGrill: preset.defaultGrill,
        isConvection: preset.defaultConvection,
        isAutoHeating: isHeating,
      },
    }),
  };
};
