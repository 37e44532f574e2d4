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

/** Of the families that the cloud can read. Their rules load with the first such card: the app starts without them. */
const cards: Partial<Record<LocalDevice['type'], ComponentType<CardProps>>> = {
  KETTLE: lazyScreen('WiFiKettleCard', () => import('./wifi-kettle-card'), Meanwhile),
  MULTICOOKER: lazyScreen('WiFiMulticookerCard', () => import('./wifi-multicooker-card'), Meanwhile),
};
