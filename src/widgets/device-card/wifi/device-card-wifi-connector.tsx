import type {ComponentType} from 'react';
import type {LocalDevice} from '@/entities/device';
import {lazyScreen} from '@/shared/ui/stack';
import type {CardProps} from '../card-props';
import {DeviceCardFrame, StatusLine} from '../frame';

/** An appliance that the cloud commands. */
export const DeviceCardWIFIConnector = (props: CardProps) => {
  const {device, ...frame} = props;
  const Card = cards[device.type];
  return Card ? <Card {...props} /> : <DeviceCardFrame {...frame} />;
};

const Meanwhile = ({device, ...frame}: CardProps) => (
  <DeviceCardFrame {...frame}>{device.isShowStatus && <StatusLine />}</DeviceCardFrame>
);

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
