import {type ComponentType, memo} from 'react';
import type {LocalDevice} from '@/entities/device';
import type {CardProps} from './card-props';
import {type CardKind, chooseCard} from './choose-card';
import {DeviceCardFrame} from './frame';
import {
  DeviceCardTUYAConnector,
  DeviceCardTuyaAirPurifierConnector,
  DeviceCardTuyaHumidifierConnector,
} from './tuya';
import {DeviceCardWIFIConnector} from './wifi';

type DeviceCardProps = {
  device: LocalDevice;
  /** The room's name. */
  caption?: string;
  /** Keep it the same across renders: a card draws again only when something of its own has changed. */
  onPress: (device: LocalDevice) => void;
};

/** A device of the account, live where it can be read from afar. */
export const DeviceCard = memo(({device, caption, onPress}: DeviceCardProps) => {
  const Card = cards[chooseCard(device)];
  return (
    <Card
      device={device}
      title={device.name}
      caption={caption}
      iconUrl={device.categoryPictureUrl}
      onCardPress={() => onPress(device)}
    />
  );
});

/** The device is reached only on its own page. */
const DeviceCardBLEConnector = ({device, ...frame}: CardProps) => <DeviceCardFrame {...frame} />;

const cards: Record<CardKind, ComponentType<CardProps>> = {
  plain: DeviceCardBLEConnector,
  wifi: DeviceCardWIFIConnector,
  tuya: DeviceCardTUYAConnector,
  tuyaHumidifier: DeviceCardTuyaHumidifierConnector,
  tuyaAirPurifier: DeviceCardTuyaAirPurifierConnector,
};
