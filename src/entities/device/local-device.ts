import type {DeviceCategoryEnum, DeviceProtocolEnum, UserDevice} from '@/shared/api';
import {base64ToBytes, getDeviceMacAddressAndVersion, makeRandomUUID, type PairToken} from '@/shared/ble';
import {flag, openText, orElse, record, type Shaped, text} from '@/shared/lib/shape';
import type {Advertisement} from '@/shared/platform/bluetooth';

/** What the phone keeps of a device. The last three fields are known once the cloud has listed it. */
export const keptDevice = record(
  {
    /** The cloud's own; one made of the time until the cloud has listed the device. */
    id: text,
    name: orElse(text, ''),
    /** The hardware model name, by which the catalogue knows the device. */
    model: text,
    type: openText<DeviceCategoryEnum>(),
    macAddress: orElse(text, ''),
    /** What the device was registered with: its address, or the id that it has on its own platform. */
    hardwareId: orElse(text, ''),
    /** "0" to "7", as a scan read it; otherwise "unknown". */
    version: orElse(text, 'unknown'),
    roomId: orElse(text, ''),
    isOwner: orElse(flag, false),
    isManagedByGateway: orElse(flag, false),
  },
  {isShowStatus: flag, protocol: openText<DeviceProtocolEnum>(), categoryPictureUrl: text},
);

/** A device of the account. */
export type LocalDevice = Shaped<typeof keptDevice> & {
  /** Comes out of secure storage: whoever shows it to the appliance waits for it. */
  pairToken: () => Promise<PairToken>;
};

/** The same before it is listed, as the cloud, a scan or a pairing gives it. */
export type DeviceWithToken = Shaped<typeof keptDevice> & {pairToken: PairToken};

export const mapUsersDevicesToLocalDevices = (devices: UserDevice[]): DeviceWithToken[] =>
  devices.map(device => ({
    id: device.id,
    pairToken: [...base64ToBytes(device.connectionPin)],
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
