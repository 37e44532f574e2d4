/*
 * Picks the first setup screen of a model from its protocol and pairing mode, and returns it as a
 * name and params ready for a navigation call.
 */
import type {DeviceInfo} from '@/entities/catalogue';
import type {AddingRoutes, DeviceSelectionParams} from '../routes';

/**
 * Indexing the mapped type gives a union of tuples, so each name stays tied to its own params.
 */
export type SetupRoute = {
  [Name in 'scanDevice' | 'connectTuyaDeviceBLEInstructions']: [name: Name, params: AddingRoutes[Name]];
}['scanDevice' | 'connectTuyaDeviceBLEInstructions'];

/** Where the way of a model begins. One that the catalogue doesn't know is looked for over Bluetooth. */
export const chooseSetupRoute = (
  selection: DeviceSelectionParams,
  {protocol, protocolType = 'TY_EZ'}: Partial<Pick<DeviceInfo, 'protocol' | 'protocolType'>> = {},
): SetupRoute => {
  if (protocol === 'WIFI') return ['scanDevice', {screen: 'connectWiFiDeviceCredentials', params: selection}];
  if (protocol !== 'TUYA') return ['scanDevice', {screen: 'connectDeviceInstructions', params: selection}];
  // Only the Tuya routes carry protocolType, which is TY_EZ when the catalogue gives none.
  const params = {...selection, protocolType};
  if (protocolType === 'TY_BL') return ['connectTuyaDeviceBLEInstructions', params];
  return ['scanDevice', {screen: 'connectTuyaDeviceCredentials', params}];
};
