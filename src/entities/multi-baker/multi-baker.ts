import type {Outcome} from '@/entities/appliance';
import type {CookingEvent} from '@/entities/cooking';
import type {Link} from '@/entities/link';
import type {MultiBakerCodes} from './codes';
import type {MultiBakerPreset} from './presets';
import type {MultiBakerCurrentProgram, MultiBakerProgramState} from './program';
import type {MultiBakerStatus} from './states';

/** A multi-baker as its control page knows it. */
export type MultiBaker = {
  status: MultiBakerStatus;
  isLoading: boolean;
  /** Until the end of what it is doing. */
  remainingTimeHours: number;
  remainingTimeMinutes: number;
  remainingTimeSeconds: number;
  /** What it does with the program that runs; null while the next one can still be changed. */
  running: {isAutoHeating: boolean; isPreHeat: boolean} | null;
  isRunSeen: boolean;
};

/** What the rules know beside the page. */
export type MultiBakerTraits = MultiBakerCodes & {
  carrier: Link['carrier'];
  currentPreset?: MultiBakerPreset;
  currentProgram: MultiBakerCurrentProgram;
};

/** "resume": the dough is in. */
export type MultiBakerEvent = {type: 'resume'} | CookingEvent<MultiBakerPreset>;

/** The phone remembers the next program. */
export type MultiBakerOutcome = Outcome<MultiBaker, MultiBakerProgramState>;

export const newMultiBaker: MultiBaker = {
  status: 'NOT_AVAILABLE',
  isLoading: true,
  remainingTimeHours: 0,
  remainingTimeMinutes: 0,
  remainingTimeSeconds: 0,
  running: null,
  isRunSeen: false,
};
