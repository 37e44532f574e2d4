/*
 * Describes the ovens' packets and presets. There is no single packet that sets a whole program:
 * the program, temperature, time, delay and heating each have a command of their own. The state
 * still comes back in one answer. The presets name their values as these packets do.
 */
import {ingredient, preset} from './cooking';
import {byte, command, done, flag, word} from './layout';

/**
 * Used both alone and inside the program answer, so hours stand before minutes in each.
 */
const time = {timeHours: byte, timeMinutes: byte};

/**
 * The temperature takes two bytes and can pass 255. It shifts what follows: in the program answer
 * it fills bytes 1 and 2, the time starts at byte 3, and the whole is 14 bytes.
 */
export const ovenCommands = [
  command(3, 'Start', {}, done),
  command(4, 'Stop', {}, done),
  command(
    6,
    'GetFullProgram',
    {},
    {
      program: byte,
      temperature: word,
      ...time,
      remainingTimeHours: byte,
      remainingTimeMinutes: byte,
      heaterPosition: byte,
      isGrill: flag,
      isConvection: flag,
      isHeating: flag,
      state: byte,
      isSound: flag,
      isBlocked: flag,
    },
  ),
  command(9, 'SetProgram', {program: byte}, done),
  command(11, 'SetTemperature', {temperature: word}, done),
  command(12, 'SetCookingTime', time, done),
  command(13, 'GetCookingTime', {}, time),
  command(14, 'SetDelayedTime', {delayedHours: byte, delayedMinutes: byte}, done),
  command(15, 'SetHeaterPosition', {heaterPosition: byte}, done),
  command(16, 'SetisGrill', {isGrill: flag}, done),
  command(17, 'SetisConvection', {isConvection: flag}, done),
  command(18, 'SetisHeating', {isHeating: flag}, done),
  command(19, 'GetisLight', {}, {isLight: flag}),
  command(20, 'SetisLight', {isLight: flag}, done),
  command(21, 'GetisAutoLight', {}, {isAutoLight: flag}),
  command(22, 'SetisAutoLight', {isAutoLight: flag}, done),
  command(30, 'SetisSound', {isSound: flag}, done),
  command(31, 'SetisBlocked', {isBlocked: flag}, done),
];

const all = ['DELAY', 'TEMPERATURE_SETTING', 'TIME_SETTING', 'HEATTYPE_SETTING', 'GRILL_SETTING'];

/**
 * With no options given, a preset offers a delay only. The time is split into hours and minutes:
 * program 5 with 180 minutes gets 3 and 0, program 6 with 90 gets 1 and 30.
 */
const ovenPreset = (
  program: number,
  name: string,
  temperature: number,
  minutes: number,
  options = ['DELAY'],
  ingredients: ReturnType<typeof ingredient>[] = [],
) =>
  preset({
    presetNameId: `oven-${program}`,
    name,
    options,
    values: {program, temperature},
    minutes,
    ingredients,
  });

/**
 * A food may change the program as well as the time: FISH under oven-1 carries program 2 and 45
 * minutes.
 */
export const ovenPresets = [
  ovenPreset(0, 'Мультиповар', 150, 30, all),
  ovenPreset(1, 'Запекание', 200, 50, all, [
    ingredient(1, 'MEAT', {program: 1, timeMinutes: 50}),
    ingredient(2, 'FISH', {program: 2, timeMinutes: 45}),
    ingredient(3, 'CHICKEN', {program: 3, timeMinutes: 55}),
  ]),
  ovenPreset(5, 'Томление', 190, 180),
  ovenPreset(6, 'Хлеб белый', 140, 90),
  ovenPreset(8, 'Омлет', 120, 30),
  ovenPreset(12, 'Курица-гриль', 220, 70, ['GRILL_SETTING', 'DEFAULT_GRILL', 'DEFAULT_CONVECTION']),
  ovenPreset(15, 'Чизкейк', 190, 40),
  ovenPreset(16, 'Проверка', 100, 1, ['HIDDEN']),
];
