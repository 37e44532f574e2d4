import {createSetting, type Flips, noFlips, type Outcome, type Setting} from '@/entities/appliance';
import type {KettleCodes, KettleProgram} from './codes';
import {type KettleKind, kettleKinds} from './kinds';
import type {KettlePreset} from './presets';
import type {KettleStatus} from './states';

/** What the water is to be heated to, and how. */
export type KettleSettings = {
  /** Degrees; 0 boils the water, and lets it cool. */
  temperature: number;
  boilTime: number;
  presetId: string | null;
};

/** A kettle as its page knows it. */
export type Kettle = Flips & {
  status: KettleStatus;
  isLoading: boolean;
  /** Nothing has been read yet, or since it was lost: the next reading tells what is chosen, too. */
  isUnread: boolean;
  settings: Setting<KettleSettings>;
  /** Starts and stops so far: what becomes of one counts only until the next. */
  startsAndStops: number;
  /** The latest of them, until it is answered. */
  underWay?: {
    order: 'start' | 'stop';
    /** A start that was given before the stop was answered: the kettle may still heat from before. */
    isAfterStop?: boolean;
    /** Chosen during a start, or just before a stop: goes out after it. */
    next?: KettleSettings;
  };
  program?: KettleProgram;
  currentTemperature: number;
  isBlocked: boolean;
  isSound: boolean;
  /** The water has reached its temperature, which is kept. */
  isKeepingWarm: boolean;
  isRunSeen: boolean;
  /** Readings in a row that the cloud failed to give. */
  failures: number;
};

/** What the rules know beside the page. */
export type KettleTraits = KettleCodes & {
  kind: KettleKind;
  presets: KettlePreset[];
  isHeatingWithBoiling: boolean;
};

export type KettleEvent =
  /** Degrees; 100 boils. */
  | {type: 'setTemperature'; value: number}
  | {type: 'selectPreset'; id: string}
  /** From -5 to 5. */
  | {type: 'setHardness'; value: number}
  | {type: 'flip'; name: 'isSound' | 'isBlocked'; isOn: boolean}
  | {type: 'start' | 'stop'};

export type KettleOutcome = Outcome<Kettle, {isHeatingWithBoiling: boolean}>;

export const createKettle = (kind: KettleKind): Kettle => ({
  ...noFlips,
  status: kettleKinds[kind].first.status,
  isLoading: true,
  isUnread: true,
  settings: createSetting({temperature: 0, boilTime: kettleKinds[kind].first.boilTime, presetId: null}),
  startsAndStops: 0,
  currentTemperature: 0,
  isBlocked: false,
  isSound: false,
  isKeepingWarm: false,
  isRunSeen: false,
  failures: 0,
});
