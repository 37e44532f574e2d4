import {type Flips, noFlips, type Outcome} from '@/entities/appliance';
import type {CookingEvent} from '@/entities/cooking';
import type {Link} from '@/entities/link';
import type {OvenCodes} from './codes';
import type {OvenPreset} from './presets';
import type {OvenCurrentProgram, OvenProgramState} from './program';
import type {OvenStatus} from './states';

/** An oven as its control page knows it. */
export type Oven = Flips & {
  status: OvenStatus;
  isLoading: boolean;
  temperature: number;
  /** Until the end of what it is doing: of a delay, a program, or of keeping warm. */
  remainingTimeHours: number;
  remainingTimeMinutes: number;
  isConvection: boolean;
  isGrill: boolean;
  isLight: boolean;
  isAutoLight: boolean;
  isSound: boolean;
  isBlocked: boolean;
  isRunSeen: boolean;
};

/** What the rules know beside the page. A model may lack a command. */
export type OvenTraits = OvenCodes &
  Pick<Link, 'can'> & {currentPreset?: OvenPreset; currentProgram: OvenCurrentProgram};

export type OvenEvent =
  | {type: 'flip'; name: 'isSound' | 'isAutoLight' | 'isBlocked'; isOn: boolean}
  | {type: 'light'}
  | CookingEvent<OvenPreset>;

/** The phone remembers the program, or that there is none any more. */
export type OvenOutcome = Outcome<Oven, OvenProgramState | null>;

export const newOven: Oven = {
  ...noFlips,
  status: 'NOT_AVAILABLE',
  isLoading: true,
  temperature: 0,
  remainingTimeHours: 0,
  remainingTimeMinutes: 0,
  isConvection: false,
  isGrill: false,
  isLight: false,
  isAutoLight: false,
  isSound: false,
  isBlocked: false,
  isRunSeen: false,
};
