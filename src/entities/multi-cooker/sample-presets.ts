/*
 * Builds a fixed list of presets from short rows of id, name, temperature and total minutes. One
 * helper fills in what a row does not say, and a row may override those defaults.
 */
import type {MultiCookerPreset} from './presets';

/**
 * The total is split into hours and minutes: 90 becomes 1 and 30, 300 becomes 5 and 0. The spread
 * of locked has to stay last, or the defaults would set its flags back to false.
 */
const preset = (
  id: number,
  name: string,
  temperature: number,
  minutes: number,
  locked: Partial<MultiCookerPreset> = {},
): MultiCookerPreset => ({
  id,
  name,
  temperature,
  hours: Math.floor(minutes / 60),
  minutes: minutes % 60,
  presetNameId: String(id),
  adjustmentRange: [{from: 5, step: 5, to: 240}],
  products: [],
  isHeating: false,
  isHidden: false,
  unavailableAutoHeating: false,
  unavailableDelayedStart: false,
  unavailableProgramSetting: false,
  unavailableTemperatureSetting: false,
  ...locked,
});

const isShort = {unavailableAutoHeating: true, unavailableDelayedStart: true};

/** Programs for the stories. */
export const mockMultiCookerPresets = [
  preset(0, 'Мультиповар', 100, 30),
  preset(1, 'Рис', 100, 35),
  preset(2, 'Крупы', 100, 40),
  preset(3, 'Плов', 110, 60),
  preset(4, 'Молочная каша', 95, 25),
  preset(5, 'Суп', 97, 60),
  preset(6, 'Тушение', 95, 90),
  preset(7, 'Варка', 100, 40),
  preset(8, 'Холодец', 97, 300),
  preset(9, 'На пару', 100, 25),
  preset(10, 'Жарка', 160, 15, isShort),
  preset(11, 'Фритюр', 170, 10, isShort),
  preset(12, 'Выпечка', 140, 50),
  preset(13, 'Хлеб', 140, 180),
  preset(14, 'Пицца', 150, 25, isShort),
  preset(15, 'Паста', 100, 10, isShort),
  preset(16, 'Йогурт', 40, 480, {unavailableAutoHeating: true}),
  preset(17, 'Экспресс', 130, 20, {...isShort, unavailableProgramSetting: true}),
];
