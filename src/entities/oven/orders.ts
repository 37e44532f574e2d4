import type {Step} from '@/entities/appliance';
import {isNotRefused} from '@/entities/cooking';
import {splitTime} from '@/shared/lib/time';

/** The program that the oven has, to start in so many minutes. */
export const delayedStart = (delay: number): Step[] => {
  const {hours: delayedHours, minutes: delayedMinutes} = splitTime(delay);
  return [
    {send: 'SetDelayedTime', values: {delayedHours, delayedMinutes}, needs: 'success', pause: 100},
    {send: 'Start', needs: isNotRefused},
  ];
};
