/*
 * Turns the cooker's state and its times into a phase and the minutes left, while the series
 * decides how a delay is counted.
 */
import type {CookingRun} from '@/entities/cooking';
import {joinTime} from '@/shared/lib/time';
import type {MultiCookerState} from './codes';
import type {MultiCooker, MultiCookerTraits} from './multi-cooker';
import {factsOf} from './series';

const phases: Partial<Record<MultiCookerState, CookingRun['phase']>> = {
  STANDBY: 'idle',
  WAIT_START: 'idle',
  HEAT_TO_BOIL: 'heatingUp',
  WAIT_PRODUCT: 'heatingUp',
  EXECUTE: 'running',
  DELAYED_START: 'delayed',
};

/** When the food will be ready. */
export const runOfMultiCooker = (cooker: MultiCooker, {series}: MultiCookerTraits): CookingRun => {
  // A state that is not listed, or none at all, becomes 'other'.
  const phase = (cooker.state && phases[cooker.state]) ?? 'other';
  const cooking = joinTime({hours: cooker.timeHours, minutes: cooker.timeMinutes});
  const delay = joinTime({hours: cooker.delayedHours, minutes: cooker.delayedMinutes});
  // A delay of 60 with a program of 30 leaves 90 minutes, or 60 where the delay already runs to
  // the end.
  return {
    phase: cooker.status === 'NOT_AVAILABLE' ? 'other' : phase,
    minutesLeft: phase === 'delayed' ? delay + (factsOf(series).countsDelayToEnd ? 0 : cooking) : cooking,
  };
};
