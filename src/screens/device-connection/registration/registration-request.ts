import type {DeviceWithToken} from '@/entities/device';
import {DEVICES_WITHOUT_BROKER} from '@/entities/device-family';
import type {CreateDevicesRequest, DeviceProtocolEnum} from '@/shared/api';
import {bytesToBase64, makeRandomUUID, type PairToken} from '@/shared/ble';
import type {NamedDevice} from '../routes';

const NO_TOKEN: PairToken = [0, 0, 0, 0, 0, 0, 0, 0];

const pinOf = (token: PairToken) => bytesToBase64(token.length ? token : NO_TOKEN);

/**
 * `scanned` is what the search over Bluetooth has read of the appliance. The search leaves out what the account has
 * already: at a second try, after an answer that was lost, there is none.
 */
export const bluetoothRequest = (
  device: NamedDevice,
  roomId: string,
  scanned?: Pick<DeviceWithToken, 'type' | 'version'>,
): CreateDevicesRequest => ({
  connectionPin: pinOf(device.pairToken),
  DeviceType: scanned?.type ?? device.deviceType,
  hardwareId: device.deviceMacAddress,
  hardwareVersion: scanned?.version ?? 'unknown',
  macAddress: device.deviceMacAddress,
  modelType: device.deviceModel,
  name: device.deviceUserName,
  roomId,
});

export const networkRequest = (
  device: NamedDevice,
  roomId: string,
  protocol: Exclude<DeviceProtocolEnum, 'BLE'>,
): CreateDevicesRequest => {
  const {wiFiDeviceId = '', mqttUserName = '', mqttPassword = '', deviceType} = device;
  return {
    connectionPin: pinOf(NO_TOKEN),
    DeviceType: deviceType,
    hardwareId: wiFiDeviceId,
    hardwareVersion: 'unknown',
    macAddress: protocol === 'TUYA' ? device.deviceMacAddress : wiFiDeviceId,
    modelType: device.deviceModel,
    name: device.deviceUserName,
    roomId,
    ...(!DEVICES_WITHOUT_BROKER.includes(deviceType) && {
      mqttParameters: {mqttUserName, mqttPassword, productKey: wiFiDeviceId},
    }),
  };
};

/** Stands in the list until the cloud has listed the device. */
export const toLocalDevice = (device: NamedDevice, roomId: string): DeviceWithToken => ({
  id: makeRandomUUID(new Date()),
  macAddress: device.deviceMacAddress,
  hardwareId: device.wiFiDeviceId ?? '',
  model: device.deviceModel,
  name: device.deviceUserName,
  pairToken: device.pairToken,
  roomId,
  type: device.deviceType,
  isOwner: device.isOwner,
  isManagedByGateway: device.isManagedByGateway,
  version: 'unknown',
});
