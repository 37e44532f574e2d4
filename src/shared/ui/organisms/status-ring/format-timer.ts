import {twoDigits} from '@/shared/lib/numbers';

/** "1:05" for hours and minutes; with seconds "1:05:07", or "5:07" below an hour. */
export const formatTimer = (hours = 0, minutes = 0, seconds?: number) => {
  if (seconds === undefined) return `${hours}:${twoDigits(minutes)}`;
  return hours === 0
    ? `${minutes}:${twoDigits(seconds)}`
    : `${hours}:${twoDigits(minutes)}:${twoDigits(seconds)}`;
};
