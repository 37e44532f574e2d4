/*
 * Chooses how a named device is registered, and comes back to that choice once a new room has been
 * made. BLE and TUYA go to the connector that needs no wait, other protocols to the one that waits
 * for the cloud.
 */
import {useDeviceInfoMapper} from '@/entities/catalogue';
import {RoomCreateConnector} from '@/screens/rooms';
import type {NamedDevice} from '../routes';
import {useAddingMove} from '../use-adding-move';
import {RoomSelectConnector} from './room-select-connector';
import {RoomSelectWiFiConnector} from './room-select-wi-fi-connector';

/** A model that the catalogue doesn't know was found over Bluetooth. */
export const RoomSelectScreen = (device: NamedDevice) => {
  // The default covers both a missing catalogue entry and an entry without a protocol.
  const {protocol = 'BLE'} = useDeviceInfoMapper()?.[device.deviceModel] ?? {};
  const isListedAtOnce = protocol === 'BLE' || protocol === 'TUYA';
  return isListedAtOnce ? (
    <RoomSelectConnector device={device} protocol={protocol} />
  ) : (
    <RoomSelectWiFiConnector device={device} />
  );
};

export const RoomCreateScreen = (device: NamedDevice) => {
  const {to} = useAddingMove();
  return <RoomCreateConnector type="ADD" onSuccess={() => to('roomSelect', device)} />;
};
