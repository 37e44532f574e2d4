import type {CardProps} from '../card-props';
import {DeviceCardFrame} from '../frame';
import {WiFiKettleCard} from './wifi-kettle-card';
import {WiFiMulticookerCard} from './wifi-multicooker-card';

/** An appliance that the cloud commands. The cloud can read kettles and multicookers. */
export const DeviceCardWIFIConnector = (props: CardProps) => {
  const {device, ...frame} = props;
  if (device.type === 'KETTLE') return <WiFiKettleCard {...props} />;
  if (device.type === 'MULTICOOKER') return <WiFiMulticookerCard {...props} />;
  return <DeviceCardFrame {...frame} />;
};
