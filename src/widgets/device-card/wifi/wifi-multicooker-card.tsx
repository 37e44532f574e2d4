/*
 * Draws the card of a multicooker: its state, the minutes left and a row of bars. The link and the
 * traits go into `useAppliance`, and the card takes just the state from it, so nothing here sends
 * a command.
 */
import {useAppliance} from '@/entities/appliance';
import {useLink} from '@/entities/link';
import {
  newMultiCooker,
  reduceMultiCooker,
  statusHeaderMap,
  useMultiCookerTraits,
} from '@/entities/multi-cooker';
import {joinTime} from '@/shared/lib/time';
import {Typography} from '@/shared/ui/atoms';
import {ProgressIndicator, ProgressIndicatorWithoutAnimation} from '@/shared/ui/molecules';
import {useTheme} from '@/shared/ui/theme';
import type {CardProps} from '../card-props';
import {DeviceCardFrame, StatusLine} from '../frame';
import {useBars} from './use-bars';

/** Shows what a multicooker does, by the rules of its page. */
export const WiFiMulticookerCard = ({device, ...frame}: CardProps) => {
  const link = useLink(device);
  const {traits} = useMultiCookerTraits(device, link);
  const {state} = useAppliance({
    link,
    initial: newMultiCooker,
    reduce: reduceMultiCooker,
    traits,
    rhythm: device.isShowStatus ? 'inFocus' : 'never',
  });
  const {status, isLoading, timeHours, timeMinutes} = state;
  // Hours and minutes become one number for the label, so 1 hour 30 minutes reads as 90. An
  // unavailable multicooker shows 0, whatever time its state holds. The bars move when the status
  // is ON and this number is above 0.
  const minutesLeft = status === 'NOT_AVAILABLE' ? 0 : joinTime({hours: timeHours, minutes: timeMinutes});
  const {text} = useTheme().palette;
  // On a window 390 wide this gives floor((195 - 30) / 9) = 18 bars, each 7 wide with an offset of
  // 2.
  const bars = useBars();

  return (
    <DeviceCardFrame {...frame}>
      {device.isShowStatus && (
        <>
          <StatusLine>{isLoading ? '' : statusHeaderMap[status]}</StatusLine>
          <Typography variant="text1" color={text.disable}>
            {minutesLeft} мин
          </Typography>
          {status === 'ON' && minutesLeft > 0 ? (
            <ProgressIndicator {...bars} duration={3000} />
          ) : (
            <ProgressIndicatorWithoutAnimation {...bars} />
          )}
        </>
      )}
    </DeviceCardFrame>
  );
};
