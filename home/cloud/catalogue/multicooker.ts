import {byte, command, done, flag} from './layout';

const frequency = {radioFrequencyInteger: byte, radioFrequencyDecimal: byte};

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

const ingredient = (ingredientId: number, name: string, minutes: number) => ({
  ingredientId,
  name,
  values: [{name: 'timeMinutes', value: minutes}],
});

type Preset = {options?: string[]; ingredients?: ReturnType<typeof ingredient>[]};

const preset = (
  program: number,
  presetNameId: string,
  name: string,
  temperature: number,
  minutes: number,
  {options = all, ingredients = []}: Preset = {},
) => ({
  presetNameId,
  name,
  options,
  command: [
    {
      values: [
        {name: 'program', value: program},
        {name: 'temperature', value: temperature},
        {name: 'timeHours', value: Math.floor(minutes / 60)},
        {name: 'timeMinutes', value: minutes % 60},
      ],
      adjustmentRange: [
        {from: 5, to: 60, step: 5},
        {from: 60, to: 600, step: 30},
      ],
    },
  ],
  ingredients,
});

export const multicookerPresets = [
  preset(0, 'own', 'Мультиповар', 100, 30),
  preset(1, 'rice', 'Рис', 100, 35, {options: ['AUTOHEATING', 'DELAY', 'PROGRAM_SETTING']}),
  preset(2, 'soup', 'Суп', 95, 60),
  preset(STEAM, 'steam', 'На пару', 100, 40, {
    ingredients: [
      ingredient(1, 'MEAT', 40),
      ingredient(2, 'CHICKEN', 30),
      ingredient(3, 'FISH', 25),
      ingredient(4, 'VEGETABLES', 15),
    ],
  }),
  preset(PASTA, 'pasta', 'Паста', 100, 10, {options: ['PROGRAM_SETTING']}),
  preset(5, 'quick', 'Экспресс', 130, 20, {options: []}),
  preset(6, 'test', 'Проверка', 100, 1, {options: ['HIDDEN']}),
];
