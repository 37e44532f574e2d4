import {deviceInfo} from '@/shared/platform/device';
import {twoDigits} from './numbers';

/** The phone's offset from UTC, such as "GMT+03:00". */
export const getGMTTimeZone = (offset = deviceInfo.utcOffset()) => {
  const [hours, minutes] = [Math.floor(Math.abs(offset) / 60), Math.abs(offset) % 60];
  return `GMT${offset < 0 ? '-' : '+'}${twoDigits(hours)}:${twoDigits(minutes)}`;
};
