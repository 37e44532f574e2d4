/*
 * Describes the packets of the multicookers, with their radio, and builds their presets. A preset
 * joins a program, a temperature and a time, and may list foods with times of their own. The
 * numbers of two programs are exported under names, so that other code can tell them from the
 * rest.
 */
import {ingredient, preset} from './cooking';
import {byte, command, done, flag} from './layout';

/**
 * Spread into the radio packets, so the two bytes keep their order everywhere: in the GetFullRadio
 * answer they are bytes 2 and 3, between the station and the volume.
 */
const frequency = {radioFrequencyInteger: byte, radioFrequencyDecimal: byte};

/**
 * The two program packets agree in their first four bytes only. Then the request has the delay
 * where the answer has the remaining time, and isHeating is byte 6 in both.
 */
export const multicookerCommands = [
  command(3, 'Start', {}, done),
  command(4, 'Stop', {}, done),
  command(
    5,
    'SetFullProgram',
    {
      program: byte,
      temperature: byte,
      timeHours: byte,
      timeMinutes: byte,
      delayedHours: byte,
      delayedMinutes: byte,
      isHeating: flag,
      ingredient: byte,
    },
    done,
  ),
  command(
    6,
    'GetFullProgram',
    {},
    {
      program: byte,
      temperature: byte,
      timeHours: byte,
      timeMinutes: byte,
      remainingTimeHours: byte,
      remainingTimeMinutes: byte,
      isHeating: flag,
      state: byte,
      isSound: flag,
      isBlocked: flag,
      product: byte,
    },
  ),
  command(30, 'SetisSound', {isSound: flag}, done),
  command(31, 'SetisBlocked', {isBlocked: flag}, done),
  command(35, 'GetisSound', {}, {isSound: flag}),
  command(60, 'GetFullRadio', {}, {radioState: byte, radioStation: byte, ...frequency, radioVolume: byte}),
  command(61, 'GetSavedFrequency', {radioStation: byte}, {radioStation: byte, ...frequency}),
  command(62, 'StartRadiowithRadioFrequency', frequency, done),
  command(63, 'StartRadiowithRadioStation', {radioStation: byte}, done),
  command(64, 'SaveRadioStation', {radioStation: byte, ...frequency}, done),
  command(65, 'SetRadioVolume', {radioVolume: byte}, done),
  command(66, 'StartRadioAutoSearch', {}, done),
  command(67, 'StopRadioAutoSearch', {}, done),
  command(68, 'StopRadio', {}, done),
];

/** Heats up before it cooks. */
export const STEAM = 3;
/** Does so too, and waits for the pasta then. */
export const PASTA = 4;

const all = ['AUTOHEATING', 'DELAY', 'PROGRAM_SETTING', 'TEMPERATURE_SETTING'];

/**
 * Options left out mean all of them, while an empty list means none. The rest is spread last, and
 * without ingredients the key is absent, so preset() falls back to an empty list. The two ranges
 * meet at 60: steps of 5 below it, steps of 30 above.
 */
const cookerPreset = (
  program: number,
  presetNameId: string,
  name: string,
  temperature: number,
  minutes: number,
  {options = all, ...more}: {options?: string[]; ingredients?: ReturnType<typeof ingredient>[]} = {},
) =>
  preset({
    presetNameId,
    name,
    options,
    values: {program, temperature},
    minutes,
    adjustmentRange: [
      {from: 5, to: 60, step: 5},
      {from: 60, to: 600, step: 30},
    ],
    ...more,
  });

/**
 * Times are given in minutes and split later, so the 60 of the soup becomes 1 hour and 0 minutes.
 * A food brings only its own time: FISH has 25 where the steam preset itself has 40.
 */
export const multicookerPresets = [
  cookerPreset(0, 'own', 'Мультиповар', 100, 30),
  cookerPreset(1, 'rice', 'Рис', 100, 35, {options: ['AUTOHEATING', 'DELAY', 'PROGRAM_SETTING']}),
  cookerPreset(2, 'soup', 'Суп', 95, 60),
  cookerPreset(STEAM, 'steam', 'На пару', 100, 40, {
    ingredients: [
      ingredient(1, 'MEAT', {timeMinutes: 40}),
      ingredient(2, 'CHICKEN', {timeMinutes: 30}),
      ingredient(3, 'FISH', {timeMinutes: 25}),
      ingredient(4, 'VEGETABLES', {timeMinutes: 15}),
    ],
  }),
  cookerPreset(PASTA, 'pasta', 'Паста', 100, 10, {options: ['PROGRAM_SETTING']}),
  cookerPreset(5, 'quick', 'Экспресс', 130, 20, {options: []}),
  cookerPreset(6, 'test', 'Проверка', 100, 1, {options: ['HIDDEN']}),
];
