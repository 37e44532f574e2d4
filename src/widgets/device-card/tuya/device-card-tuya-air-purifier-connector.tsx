/*
 * Feeds the shared live card from the air cleaner's state: status text, switch and a three-step
 * bar for air quality. The power command is the opposite of the switch's last known state.
 */
import {useWindowDimensions} from 'react-native';
import {statusHeaderTextMap, useAirCleaner} from '@/entities/air-cleaner';
import {ProgressIndicatorAirCleanerWithoutAnimation} from '@/shared/ui/molecules';
import type {CardProps} from '../card-props';
import {LiveTuyaCard} from './live-tuya-card';

/** The steps of the air's quality, the best for whatever is not among them. */
const qualities = new Map([
  ['severe', 1],
  ['medium', 2],
]);

export const DeviceCardTuyaAirPurifierConnector = (props: CardProps) => {
  const {status, statusSwitch, statusAirQuality, isOnline, commands} = useAirCleaner({
    tuyaDeviceId: props.device.hardwareId,
  });
  // The bar follows the window's width: at 390 it is floor(195 - 40) = 155, so each of the three
  // steps is about 51.7 wide.
  const {width} = useWindowDimensions();
  return (
    <LiveTuyaCard
      {...props}
      isOnline={isOnline}
      isLoading={status === 'NOT_READY'}
      status={statusHeaderTextMap[status]}
      isWorked={statusSwitch}
      onPowerChange={statusSwitch ? commands.stop : commands.start}
    >
      <ProgressIndicatorAirCleanerWithoutAnimation
        currentValue={qualities.get(statusAirQuality) ?? 3}
        count={3}
        itemWidth={Math.floor(width / 2 - 40) / 3}
        itemHeight={14}
        itemsOffset={2}
        topScale={2}
      />
    </LiveTuyaCard>
  );
};
