import type {DeviceWithToken} from '@/entities/device';
import type {DeviceCategoryEnum, PairingModeModelNameEnum} from '@/shared/api';
import type {PairToken} from '@/shared/ble';
import type {DeviceConnectionRoutes, Inside} from '@/shared/routes';

/** The model that was chosen: one entry of the catalogue. */
export type DeviceSelectionParams = {
  deviceName: string;
  deviceType: DeviceCategoryEnum;
  /** The hardware models that the entry stands for; the first gives the instructions. */
  deviceModels: string[];
};

export type TuyaSelection = DeviceSelectionParams & {protocolType: PairingModeModelNameEnum};

/** With the home network that the appliance is to join. */
type WithNetwork = DeviceSelectionParams & {ssid: string; password: string};

/** An appliance that obeys the account, and is not registered yet. */
export type DeviceRegistrationParams = {
  /** Empty where it was not paired over Bluetooth. */
  deviceMacAddress: string;
  /** The serial number of a Wi-Fi appliance, or the id on the Tuya platform. */
  wiFiDeviceId?: string;
  /** By these a Wi-Fi appliance reaches the broker. */
  mqttUserName?: string;
  mqttPassword?: string;
  deviceModel: string;
  deviceName: string;
  deviceType: DeviceCategoryEnum;
  isOwner: boolean;
  isManagedByGateway: boolean;
  pairToken: PairToken;
};

/** The same with the name that the user gave it. */
export type NamedDevice = Omit<DeviceRegistrationParams, 'deviceName'> & {deviceUserName: string};

export type AddingRoutes = DeviceConnectionRoutes & {
  connectDeviceNotListed: undefined;
  scanDevice: Inside<ScanningRoutes>;
  connectTuyaDeviceBlePairing: TuyaSelection & {
    deviceMacAddress: string;
    tuyaDualModeActivatorDeviceId: string;
  };
  connectDevicePending: DeviceSelectionParams & {deviceMacAddress: string; selectedDeviceModel: string};
  connectWiFiDeviceSuccess: DeviceSelectionParams & {
    deviceId: string;
    mqttUserName: string;
    mqttPassword: string;
  };
  connectDeviceRename: DeviceRegistrationParams;
  roomSelect: NamedDevice;
  roomCreate: NamedDevice;
  connectDeviceAdded: {deviceModel?: string} | undefined;
  connectDeviceConflict: undefined;
  connectDeviceDeviceManagementInstruction: {deviceModel?: string} | undefined;
  connectDeviceAliceInstruction: undefined;
  connectSharedDeviceFailed: undefined;
  connectSharedDeviceSuccess: {device: DeviceWithToken};
  connectSharedDeviceRename: {device: DeviceWithToken};
  connectSharedDeviceRoom: {device: DeviceWithToken};
  connectSharedDeviceRoomCreate: undefined;
  connectSharedDeviceVerifyEmail: {token: string};
  connectSharedDeviceVerifyEmailConfirm: {token: string};
  connectTuyaDeviceInstructions: TuyaSelection;
  connectTuyaDeviceBLEInstructions: TuyaSelection;
  connectTuyaDevicePairing: TuyaSelection;
  connectTuyaDeviceReset: TuyaSelection;
  connectTuyaDeviceTroubleshoot: DeviceSelectionParams;
  connectTuyaDeviceSuccess: DeviceSelectionParams & {deviceId: string};
  connectTuyaDeviceFailed: TuyaSelection;
  connectTuyaVerifyEmail: TuyaSelection;
  connectTuyaVerifyEmailConfirm: TuyaSelection;
  connectTuyaDeviceBleFailed: TuyaSelection;
};

/** The screens that scan, or ask for a network. They stand behind the Bluetooth gate, under the header of `scanDevice`. */
export type ScanningRoutes = {
  connectDeviceInstructions: DeviceSelectionParams;
  connectDeviceNearList: undefined;
  scanningDeviceList: DeviceSelectionParams;
  connectWiFiDeviceCredentials: DeviceSelectionParams;
  connectWiFiDeviceInstructions: WithNetwork;
  scanningWiFiDevice: WithNetwork;
  scanningTuyaDeviceList: TuyaSelection;
  connectTuyaDeviceCredentials: TuyaSelection;
};
