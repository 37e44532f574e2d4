import type {DeviceCategoryEnum, DeviceProtocolEnum, UserDevice} from '@/shared/api';
import {base64ToBytes, getDeviceMacAddressAndVersion, makeRandomUUID, type PairToken} from '@/shared/ble';
import type {Advertisement} from '@/shared/platform/bluetooth';

/** A device of the account. The last three fields are known once the cloud has listed it. */
export type LocalDevice = {
  /** The cloud's own; one made of the time until the cloud has listed the device. */
  id: string;
  /** Comes out of secure storage: whoever shows it to the appliance waits for it. */
  pairToken: () => Promise<PairToken>;
  name: string;
  /** The hardware model name, by which the catalogue knows the device. */
  model: string;
  type: DeviceCategoryEnum;
  macAddress: string;
  /** What the device was registered with: its address, or the id that it has on its own platform. */
  hardwareId: string;
  /** "0" to "7", as a scan read it; otherwise "unknown". */
  version: string;
  roomId: string;
  isOwner: boolean;
  isManagedByGateway: boolean;
  isShowStatus?: boolean;
  protocol?: DeviceProtocolEnum;
  categoryPictureUrl?: string;
};

/** The same before it is listed, as the cloud, a scan or a pairing gives it. */
export type DeviceWithToken = Omit<LocalDevice, 'pairToken'> & {pairToken: PairToken};

export const mapUsersDevicesToLocalDevices = (devices: UserDevice[]): DeviceWithToken[] =>
  devices.map(device => ({
    id: device.id,
    pairToken: [...base64ToBytes(device.connectionPin || '')],
    name: device.name,
    model: device.modelType,
    type: device.categoryType,
    macAddress: device.macAddress,
    hardwareId: device.hardwareId,
    version: 'unknown',
    roomId: device.roomId,
    isOwner: device.isOwner,
    isManagedByGateway: device.managedByGateway,
    isShowStatus: device.isShowStatus,
    protocol: device.protocol,
    categoryPictureUrl: device.categoryPictureURL,
  }));

/** What a scan found, taken for devices of one category. Without a name of their own they have the advertised one. */
export const mapBLEDevicesToLocalDevices = (
  peripherals: Advertisement[],
  type: DeviceCategoryEnum,
  name?: string,
): DeviceWithToken[] =>
  peripherals.map(peripheral => {
    const {macAddress, version} = getDeviceMacAddressAndVersion(peripheral);
    return {
      id: makeRandomUUID(new Date()),
      pairToken: [],
      name: name || peripheral.name || '',
      model: peripheral.name ?? '',
      type,
      macAddress: macAddress ?? peripheral.id,
      hardwareId: '',
      version,
      roomId: '',
      isOwner: false,
      isManagedByGateway: false,
    };
  });
