/*
 * Describes the kettles' packets and presets. Two command sets come from one builder, because the
 * models differ only in the layout of SetFullProgram. The presets are shared by both and carry
 * just the program and the temperature.
 */
import {byte, command, done, failed, flag, type Layout, word} from './layout';

const colour = {colorRed: byte, colorGreen: byte, colorBlue: byte};

/**
 * Each colour is a group of three bytes, so startColor takes bytes 3 to 5, middlePercent follows
 * at 6, and the whole scheme is 16 bytes.
 */
const scheme = {
  paletteID: byte,
  startPercent: byte,
  startBrightness: byte,
  startColor: colour,
  middlePercent: byte,
  middleBrightness: byte,
  middleColor: colour,
  endPercent: byte,
  endBrightness: byte,
  endColor: colour,
};

/**
 * SetPalette is written as pairs because paletteID comes twice, which an object can't hold; the
 * second is read and written as paletteID1.
 */
const commands = (program: Layout) => [
  command(3, 'Start', {}, done),
  command(4, 'Stop', {}, done),
  command(5, 'SetFullProgram', program, done),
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
  command(50, 'GetPalettes', {paletteID: byte}, {state: byte}),
  command(
    51,
    'SetPalette',
    [
      ['paletteID', byte],
      ['paletteID', byte],
      ['state', byte],
    ],
    failed,
  ),
  command(52, 'GetColorScheme', {paletteID: byte}, scheme),
  command(53, 'SetColorScheme', scheme, failed),
  command(54, 'SavePalette', {}, done),
  command(55, 'GetNightLightChangeTime', {}, {timeSeconds: word}),
  command(56, 'SetNightLightChangeTime', {timeSeconds: word}, failed),
];

/**
 * Four bytes, against three for the other set, where byte 1 is the temperature and not the
 * palette.
 */
export const kettleCommands = commands({
  program: byte,
  paletteID: byte,
  temperature: byte,
  boilingDuration: byte,
});

/** Of the model that starts when it gets its program. */
export const kettle420Commands = commands({program: byte, temperature: byte, isBlocked: flag});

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

/**
 * Several presets share program 1 and differ by temperature, so only presetNameId tells them
 * apart.
 */
export const kettlePresets = [
  preset('boil', 'Кипячение', 0, 100),
  preset('green-tea', 'Зелёный чай', 1, 80),
  preset('coffee', 'Кофе', 1, 95),
  preset('baby', 'Детское питание', 1, 40),
  preset('own', 'Своя программа', 1, 0, ['HIDDEN']),
];
