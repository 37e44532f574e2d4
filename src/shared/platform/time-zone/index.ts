import {reloadAppAsync} from 'expo';
import {endBluetooth} from '../bluetooth';
import {foreground} from '../foreground';
import type {TimeZone} from './types';

const current = () => Intl.DateTimeFormat().resolvedOptions().timeZone;

/** The phone's engine keeps the offset from UTC with which it began. After a flight eight o'clock would be another hour. */
export const timeZone: TimeZone = {
  follow: hasUnfinishedWork => {
    // The answer takes a while, for which nobody's first screen has to wait.
    setTimeout(() => {
      const first = current();
      foreground.onChange(isInFront => {
        if (isInFront && current() !== first && !hasUnfinishedWork()) beginAnew();
      });
    });
  },
};

const beginAnew = async () => {
  const resumeBluetooth = await endBluetooth();
  await reloadAppAsync().catch(resumeBluetooth); // the app has gone again: its next return tries once more
};
