import type {ComponentType} from 'react';
import type {LocalDevice} from '@/entities/device';
import {Typography} from '@/shared/ui/atoms';
import {ProgressIndicatorWithoutAnimation} from '@/shared/ui/molecules';
import {lazyScreen} from '@/shared/ui/stack';
import type {CardProps} from '../card-props';
import {DeviceCardFrame, StatusLine} from '../frame';
import {useBars} from './use-bars';

/** An appliance that the cloud commands. */
export const DeviceCardWIFIConnector = (props: CardProps) => {
  const {device, ...frame} = props;
  const Card = cards[device.type];
  return Card ? <Card {...props} /> : <DeviceCardFrame {...frame} />;
};

/** As high as the card that follows. */
const Meanwhile = ({device, ...frame}: CardProps) => {
  const bars = useBars();
  return (
    <DeviceCardFrame {...frame}>
      {device.isShowStatus && (
        <>
          <StatusLine />
          <Typography variant="text1"> </Typography>
          <ProgressIndicatorWithoutAnimation {...bars} />
        </>
      )}
    </DeviceCardFrame>
  );
};

/**
 * Null for the families that the cloud can't read. The rules of the others load with the first such card: the app starts
 * without them.
 */
const cards: Record<LocalDevice['type'], ComponentType<CardProps> | null> = {
  COFFEE: null,
  IRON: null,
  KETTLE: lazyScreen('WiFiKettleCard', () => import('./wifi-kettle-card'), Meanwhile),
  KITCHEN_SCALES: null,
  MULTICOOKER: lazyScreen('WiFiMulticookerCard', () => import('./wifi-multicooker-card'), Meanwhile),
  MULTIKITCHEN: null,
  MULTIBAKER: null,
  OVEN: null,
  ROBOT_WIPER: null,
  SCALES: null,
  VACUUM_CLEANER: null,
  AIR_PURIFIER: null,
  HUMIDIFIER: null,
  PET_SUPPLIES: null,
};
