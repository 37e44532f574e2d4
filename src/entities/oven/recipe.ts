import type {Step} from '@/entities/appliance';
import {isNotRefused} from '@/entities/cooking';
import type {Values} from '@/shared/ble';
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
    set('SetTemperature', {temperature}),
    set('SetisHeating', {isHeating}),
    set('SetCookingTime', time),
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

/** An oven may refuse what sets nothing: a time or temperature of 0. */
const set = (send: string, values: Values): Step => ({
  ...{send, values},
  needs: Object.values(values).some(Boolean) ? isNotRefused : 'anything',
});
