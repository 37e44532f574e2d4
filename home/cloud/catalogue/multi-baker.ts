/*
 * Describes the multi-bakers' packets and presets. A preset is built from a program number, a time
 * in minutes and the options it offers, and has no temperature.
 */
import {preset} from './cooking';
import {byte, command, done, flag} from './layout';

/**
 * Both program packets are six bytes but share no layout: byte 0 is the program in the request and
 * the state in the answer.
 */
export const multiBakerCommands = [
  command(3, 'Start', {}, done),
  command(4, 'Stop', {}, done),
  command(
    5,
    'SetFullProgram',
    {
      program: byte,
      timeSet: byte,
      delayedHours: byte,
      delayedMinutes: byte,
      isHeating: flag,
      preHeat: flag,
    },
    done,
  ),
  command(
    6,
    'GetFullProgram',
    {},
    {
      state: byte,
      remainingTimeHours: byte,
      remainingTimeMinutes: byte,
      remainingTimeSeconds: byte,
      isAutoHeating: flag,
      isPreHeat: flag,
    },
  ),
];

/**
 * The program number serves twice, in the id and in the values: program 1 becomes "baker-1" with a
 * time of 0 hours and 6 minutes.
 */
const bakerPreset = (program: number, name: string, minutes: number, options: string[]) =>
  preset({presetNameId: `baker-${program}`, name, options, values: {program}, minutes});

const all = ['DELAY', 'TIME_SETTING', 'AUTOHEATING', 'PRE_HEAT'];

export const multiBakerPresets = [
  bakerPreset(0, 'Приготовление', 10, all),
  bakerPreset(1, 'Вафли', 6, all),
  bakerPreset(2, 'Подогрев', 5, ['DELAY', 'TIME_SETTING']),
];
