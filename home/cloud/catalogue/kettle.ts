import {byte, command, done, flag, word} from './layout';

export const kettleCommands = [
  command(3, 'Start', {}, done),
  command(4, 'Stop', {}, done),
  command(
    5,
    'SetFullProgram',
    {program: byte, paletteID: byte, temperature: byte, boilingDuration: byte, isBlocked: flag},
    done,
  ),
  command(
    6,
    'GetFullProgram',
    {},
    {
      program: byte,
      temperature: byte,
      isBlocked: flag,
      isSound: flag,
      currentTemperature: byte,
      state: byte,
      boilingDuration: byte,
      isHeating: flag,
      timeSeconds: word,
      remainingTimeHours: byte,
      remainingTimeMinutes: byte,
      error: byte,
    },
  ),
  command(30, 'SetisSound', {isSound: flag}, done),
  command(31, 'SetisBlocked', {isBlocked: flag}, done),
];

const preset = (
  presetNameId: string,
  name: string,
  program: number,
  temperature: number,
  options: string[] = [],
) => ({
  presetNameId,
  name,
  program,
  options,
  command: [
    {
      values: [
        {name: 'program', value: program},
        {name: 'temperature', value: temperature},
      ],
    },
  ],
  ingredients: [],
});

export const kettlePresets = [
  preset('boil', 'Кипячение', 0, 100),
  preset('green-tea', 'Зелёный чай', 1, 80),
  preset('coffee', 'Кофе', 1, 95),
  preset('baby', 'Детское питание', 1, 40),
  preset('own', 'Своя программа', 1, 0, ['HIDDEN']),
];
