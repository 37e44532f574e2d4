import type {Link} from '@/entities/link';
import {getKettleSeries, KettleSeriesEnum} from './series';
import type {KettleStatus} from './states';

type KettleRules = {
  lowestTemperature: number;
  /** The boil time for water of middle hardness. */
  neutralBoilTime: number;
  /** What is chosen stays on the phone until the start, and no reading of an idle kettle changes it. */
  keeps: ('temperature' | 'boilTime')[];
  /** Can boil the water and then keep it at a temperature. */
  boilsFirst: boolean;
  /** Undefined when the phone or its gateway reaches the kettle itself. */
  viaCloud?: {
    /** How many readings in a row may fail before the kettle is unavailable. With 0, an empty one is a failure too. */
    failuresAllowed: number;
  };
  /** What the page begins with, until the first reading. */
  first: {status: KettleStatus; boilTime: number};
  /** The cloud hears of the end of each run. */
  reportsRuns: boolean;
};

const usual: KettleRules = {
  lowestTemperature: 35,
  neutralBoilTime: 128,
  keeps: [],
  boilsFirst: false,
  first: {status: 'NOT_AVAILABLE', boilTime: 128},
  reportsRuns: true,
};

const wifi: KettleRules = {
  ...usual,
  neutralBoilTime: 7,
  keeps: ['temperature', 'boilTime'],
  boilsFirst: true,
  viaCloud: {failuresAllowed: 1},
  first: {status: 'NOT_AVAILABLE', boilTime: 2},
};

const kinds = {
  usual,
  e420v: {...usual, lowestTemperature: 40, keeps: ['temperature'], boilsFirst: true},
  wifi,
  /** A Wi-Fi kettle on its card: nothing is chosen there, and it can be started before it was read. */
  wifiCard: {
    ...wifi,
    keeps: [],
    viaCloud: {failuresAllowed: 0},
    first: {status: 'READY', boilTime: 2},
    reportsRuns: false,
  },
} satisfies Record<string, KettleRules>;

export type KettleKind = keyof typeof kinds;

/** What differs between kettles in their rules. */
export const kettleKinds: Record<KettleKind, KettleRules> = kinds;

export const kettleKindOf = (model: string, {carrier}: Link, isCard = false): KettleKind => {
  if (carrier === 'cloud') return isCard ? 'wifiCard' : 'wifi';
  return getKettleSeries(model) === KettleSeriesEnum.e420v ? 'e420v' : 'usual';
};
