import type {ComponentType} from 'react';
import type {LocalDevice} from '@/entities/device';
import type {CardProps} from '../card-props';
import {DeviceCardFrame} from '../frame';
import {liveCard} from './live-card';

/** An appliance that the cloud commands. */
export const DeviceCardWIFIConnector = (props: CardProps) => {
  const {device, ...frame} = props;
  const Card = cards[device.type];
  return Card ? <Card {...props} /> : <DeviceCardFrame {...frame} />;
};

/** Of the families that the cloud can read. */
const cards: Partial<Record<LocalDevice['type'], ComponentType<CardProps>>> = {
  KETTLE: liveCard(async () => (await import('./wifi-kettle-card')).WiFiKettleCard),
  MULTICOOKER: liveCard(async () => (await import('./wifi-multicooker-card')).WiFiMulticookerCard),
};
