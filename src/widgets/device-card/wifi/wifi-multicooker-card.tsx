import {readState} from '@/entities/wifi-commands';
import {Typography} from '@/shared/ui/atoms';
import {ProgressIndicator, ProgressIndicatorWithoutAnimation} from '@/shared/ui/molecules';
import {useTheme} from '@/shared/ui/theme';
import type {CardProps} from '../card-props';
import {DeviceCardFrame, StatusLine} from '../frame';
import {initialMulticooker, showMulticooker} from './multicooker-state';
import {useBars} from './use-bars';
import {useCardState} from './use-card-state';

export const WiFiMulticookerCard = ({device, ...frame}: CardProps) => {
  const [{status, remainTime, isCooking}] = useCardState(device, {
    initial: initialMulticooker,
    read: readState,
    show: showMulticooker,
  });
  const {text} = useTheme().palette;
  const bars = useBars();

  return (
    <DeviceCardFrame {...frame}>
      {device.isShowStatus && (
        <>
          <StatusLine>{status}</StatusLine>
          <Typography variant="text1" color={text.disable}>
            {remainTime} мин
          </Typography>
          {isCooking && remainTime !== 0 ? (
            <ProgressIndicator {...bars} duration={3000} />
          ) : (
            <ProgressIndicatorWithoutAnimation {...bars} />
          )}
        </>
      )}
    </DeviceCardFrame>
  );
};
