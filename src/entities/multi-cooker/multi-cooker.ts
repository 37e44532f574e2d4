import {type Codes, type Flips, noFlips, type Outcome} from '@/entities/appliance';
import type {CookingEvent} from '@/entities/cooking';
import type {Link} from '@/entities/link';
import type {MultiCookerState} from './codes';
import type {MultiCookerPreset} from './presets';
import type {joinProgram, MultiCookerProgram} from './program';
import type {MultiCookerSeries} from './series';
import type {MultiCookerStatus} from './states';

/** A multicooker as its page knows it. */
export type MultiCooker = Flips & {
  status: MultiCookerStatus;
  /** As it was last read; the cloud does not tell it. */
  state?: MultiCookerState;
  isLoading: boolean;
  /** Of the program: what is left while it runs. */
  timeHours: number;
  timeMinutes: number;
  temperature: number;
  delayedHours: number;
  delayedMinutes: number;
  isSound: boolean;
  isBlocked: boolean;
  isRunSeen: boolean;
};

/** What the rules know beside the page. */
export type MultiCookerTraits = ReturnType<typeof joinProgram> & {
  model: string;
  series: MultiCookerSeries | null;
  carrier: Link['carrier'];
  multiCookerStateMap: Codes<MultiCookerState>;
  presets: MultiCookerPreset[];
};

export type MultiCookerEvent =
  | {type: 'flip'; name: 'isSound' | 'isBlocked'; isOn: boolean}
  /** The multi-kitchen has told of its sound. */
  | {type: 'hearSound'; isSound: boolean}
  | CookingEvent<MultiCookerPreset>;

/** What is new of the program; null when nothing is chosen any more. */
export type MultiCookerOutcome = Outcome<MultiCooker, MultiCookerProgram | null>;

export const newMultiCooker: MultiCooker = {
  ...noFlips,
  status: 'NOT_AVAILABLE',
  isLoading: true,
  timeHours: 0,
  timeMinutes: 0,
  temperature: 0,
  delayedHours: 0,
  delayedMinutes: 0,
  isSound: false,
  isBlocked: false,
  isRunSeen: false,
};
