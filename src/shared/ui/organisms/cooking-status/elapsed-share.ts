import {joinTime} from '@/shared/lib/time';

type Countdown = {
  cookingTime?: number;
  timeHours?: number;
  timeMinutes?: number;
  timeSeconds?: number;
  isResolutionSeconds?: boolean;
};

/** How much of a countdown has passed, from 0 to 1; undefined while its times are not known. */
export function elapsedShare(countdown: Countdown) {
  const {cookingTime: total, timeHours: hours, timeMinutes: minutes, timeSeconds = 0} = countdown;
  if (total == null || hours == null || minutes == null) return undefined;
  const seconds = countdown.isResolutionSeconds ? timeSeconds : undefined;
  const left = joinTime({hours, minutes, seconds});
  if (total <= 0) return 0;
  // An appliance may count down more than the program's own time: whole rounds are left out.
  return (total - (left > total ? left % total : left)) / total;
}
