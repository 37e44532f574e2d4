/*
 * Lets the user pick a delay from a fixed list and writes it into the program through
 * updateProgram, then goes back. The control page reads the same two fields to show the delay of
 * the coming start.
 */
import type {LocalDevice} from '@/entities/device';
import {useMultiBaker} from '@/entities/multi-baker';
import {defaultTimerTime, MultiBakerDelayTimer, timerTimeList} from '@/pages/multi-baker-delay-timer';
import {useTrackScreenView} from '@/shared/lib/analytics';
import {splitTime} from '@/shared/lib/time';
import {useMove} from '@/shared/routes';

/** The delay goes out with the next start. */
export const MultiBakerDelayTimerConnector = ({device}: {device: LocalDevice}) => {
  const {updateProgram} = useMultiBaker(device);
  const {back} = useMove();
  useTrackScreenView({screenClass: 'devices', screen: 'multibakerStartTimer'});
  return (
    <MultiBakerDelayTimer
      timerTimeList={timerTimeList}
      defaultTimerTime={defaultTimerTime}
      onSubmit={({timerTime}) => {
        // The picked option holds a single value, while the program keeps hours and minutes apart,
        // so it is split before it is stored.
        const {hours: delayedHours, minutes: delayedMinutes} = splitTime(Number(timerTime.value));
        updateProgram({delayedHours, delayedMinutes});
        back();
      }}
    />
  );
};
