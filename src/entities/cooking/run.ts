import {joinTime} from '@/shared/lib/time';
import type {CookingRun} from './finish-notice';

type Cooking<Status> = {status: Status; remainingTimeHours: number; remainingTimeMinutes: number};

type Traits = {currentProgram: {cookingTime: {hours: number; minutes: number}}};

/** For appliances that tell how long it is until the end of what they are doing, and count a delay by itself. */
export const runByStatus =
  <Status extends string>(phases: Record<Status, CookingRun['phase']>) =>
  (
    {status, remainingTimeHours: hours, remainingTimeMinutes: minutes}: Cooking<Status>,
    {currentProgram}: Traits,
  ): CookingRun => {
    const phase = phases[status];
    const left = joinTime({hours, minutes});
    return {phase, minutesLeft: phase === 'delayed' ? left + joinTime(currentProgram.cookingTime) : left};
  };
