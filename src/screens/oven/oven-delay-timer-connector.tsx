/*
 * Sends the oven a delay that the user picks. The value of the picked item is turned into a number
 * and given to `order`, `delayedStart` makes the steps from it, and `useOrder` carries them over
 * the device's link. `back` goes along with the order as its callback, and the page shows the
 * order as loading while it is under way.
 */
import {useOrder} from '@/entities/appliance';
import type {LocalDevice} from '@/entities/device';
import {useLink} from '@/entities/link';
import {delayedStart} from '@/entities/oven';
import {defaultTimerTime, OvenDelayTimer, timerTimeList} from '@/pages/oven-delay-timer';
import {useTrackScreenView} from '@/shared/lib/analytics';
import {useMove} from '@/shared/routes';

/** The program that the oven has starts later. */
export const OvenDelayTimerConnector = ({device}: {device: LocalDevice}) => {
  const {back} = useMove();
  useTrackScreenView({screenClass: 'devices', screen: 'ovenStartTimer'});
  const {order, isUnderWay} = useOrder({
    link: useLink(device),
    // The number given to `order` arrives here as `delay`.
    steps: async (delay: number) => delayedStart(delay),
  });
  return (
    <OvenDelayTimer
      timerTimeList={timerTimeList}
      defaultTimerTime={defaultTimerTime}
      isLoading={isUnderWay}
      onSubmit={({timerTime}) => order(Number(timerTime.value), back)}
    />
  );
};
