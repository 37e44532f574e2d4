import {byte, command, done, flag} from './layout';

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

const preset = (program: number, name: string, minutes: number, options: string[]) => ({
  presetNameId: `baker-${program}`,
  name,
  options,
  command: [
    {
      values: [
        {name: 'program', value: program},
        {name: 'timeMinutes', value: minutes},
      ],
    },
  ],
});

const all = ['DELAY', 'TIME_SETTING', 'AUTOHEATING', 'PRE_HEAT'];

export const multiBakerPresets = [
  preset(0, 'Приготовление', 10, all),
  preset(1, 'Вафли', 6, all),
  preset(2, 'Подогрев', 5, ['DELAY', 'TIME_SETTING']),
];
