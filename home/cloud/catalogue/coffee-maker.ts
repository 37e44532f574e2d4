/*
 * Describes the coffee makers' packets, whose values are listed in the order of their bytes, and
 * gives their one preset.
 */
import {byte, command, done, flag} from './layout';

/**
 * Reordering the names moves the bytes. The two program packets differ in order too:
 * isDelayedStart is byte 2 of SetFullProgram but byte 1 of the GetFullProgram answer.
 */
export const coffeeMakerCommands = [
  command(3, 'Start', {}, done),
  command(4, 'Stop', {}, done),
  command(
    5,
    'SetFullProgram',
    {delayedHours: byte, delayedMinutes: byte, isDelayedStart: flag, isAroma: flag, isSound: flag},
    done,
  ),
  command(
    6,
    'GetFullProgram',
    {},
    {
      state: byte,
      isDelayedStart: flag,
      delayedHours: byte,
      delayedMinutes: byte,
      currentTimeHours: byte,
      currentTimeMinutes: byte,
      isAroma: flag,
      isSound: flag,
      isBlocked: flag,
    },
  ),
  command(30, 'SetisSound', {isSound: flag}, done),
  command(31, 'SetisBlocked', {isBlocked: flag}, done),
  command(32, 'SetisAroma', {isAroma: flag}, done),
  command(
    33,
    'SetCurrentTime',
    {
      currentTimeYear: byte,
      currentTimeMonth: byte,
      currentTimeDay: byte,
      currentTimeHours: byte,
      currentTimeMinutes: byte,
      currentTimeSeconds: byte,
    },
    done,
  ),
];

/**
 * With an empty command list it carries no values to put into a packet.
 */
export const coffeeMakerPresets = [
  {presetNameId: 'coffee', name: 'Кофе', program: 0, options: ['HIDDEN'], command: [], ingredients: []},
];
