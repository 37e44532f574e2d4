/*
 * Supplies the kettle story with sample presets, one of them hidden.
 */
import type {Preset} from './kettle';

/**
 * The name serves as the id too, so names must stay unique.
 */
const preset = (name: string, value: number, isHidden = false): Preset & {isHidden: boolean} => ({
  id: name,
  name,
  value,
  unit: '°C',
  isHidden,
});

export const mockKettlePresets = [
  preset('Кипячение', 100),
  preset('Чёрный чай', 95),
  preset('Кофе', 90),
  preset('Зелёный чай', 80),
  preset('Белый чай', 70),
  preset('Мёд', 55),
  preset('Детское питание', 40),
  preset('Своя программа', 0, true),
];
