import {type Codes, type Flips, noFlips} from '@/entities/appliance';
import type {CoffeeMakerState, CoffeeMakerStatus} from './states';

/** A coffee maker as its page knows it. */
export type CoffeeMaker = Flips & {
  status: CoffeeMakerStatus;
  isLoading: boolean;
  /** The time of day at which it is to start. */
  delayedHours: number;
  delayedMinutes: number;
  /** Its own clock. */
  currentTimeHours: number;
  currentTimeMinutes: number;
  isClockSet: boolean;
  isAroma: boolean;
  isSound: boolean;
  isBlocked: boolean;
  isRunSeen: boolean;
};

/** What the rules know beside the page. */
export type CoffeeMakerTraits = {
  coffeeMakerStateMap: Codes<CoffeeMakerState>;
  /** The program in whose name the cloud hears of a run. */
  programId: string;
};

export type CoffeeMakerEvent =
  | {type: 'flip'; name: 'isAroma' | 'isSound' | 'isBlocked'; isOn: boolean}
  | {type: 'start' | 'stop'}
  /** Comes while the page is in focus, whenever `canSetClock` turns true; the clock is set once a connection. */
  | {type: 'setClock'; now: Date};

/**
 * Coffee that is ordered for a time of day would come at another: the machine goes by its own clock, and whoever looks at
 * its page may be in another time zone.
 */
export const canSetClock = ({isLoading, status}: CoffeeMaker) =>
  !isLoading && (status === 'READY' || status === 'ON');

export const newCoffeeMaker: CoffeeMaker = {
  ...noFlips,
  status: 'NOT_AVAILABLE',
  isLoading: true,
  delayedHours: 0,
  delayedMinutes: 0,
  currentTimeHours: 0,
  currentTimeMinutes: 0,
  isClockSet: false,
  isAroma: false,
  isSound: false,
  isBlocked: false,
  isRunSeen: false,
};
