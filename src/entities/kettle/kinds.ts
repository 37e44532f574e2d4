import type {Link} from '@/entities/link';
import {getKettleSeries, KettleSeriesEnum} from './series';

type KettleRules = {
  lowestTemperature: number;
  /** The boil time for water of middle hardness. */
  neutralBoilTime: number;
  /** What is chosen stays on the phone until the start, and no reading of an idle kettle changes it. */
  keeps: ('temperature' | 'boilTime')[];
  /** Can boil the water and then keep it at a temperature. */
  boilsFirst: boolean;
};

/** What differs between kettles in the rules of their page. */
export const kettleKinds = {
  usual: {lowestTemperature: 35, neutralBoilTime: 128, keeps: [], boilsFirst: false},
  e420v: {lowestTemperature: 40, neutralBoilTime: 128, keeps: ['temperature'], boilsFirst: true},
  wifi: {lowestTemperature: 35, neutralBoilTime: 7, keeps: ['temperature', 'boilTime'], boilsFirst: true},
} satisfies Record<string, KettleRules>;

export type KettleKind = keyof typeof kettleKinds;

export const kettleKindOf = (model: string, {carrier}: Link): KettleKind => {
  if (carrier === 'cloud') return 'wifi';
  return getKettleSeries(model) === KettleSeriesEnum.e420v ? 'e420v' : 'usual';
};
