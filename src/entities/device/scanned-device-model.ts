import {createEvent} from 'effector';
import {createAppStore} from '@/shared/lib/store';
import type {DeviceWithToken} from './local-device';

export const updateLocalDevices = createEvent<DeviceWithToken[]>();

/** What the scan for new devices sees at the moment. */
export const $scannedDevicesStore = createAppStore<DeviceWithToken[]>([], {session: true}).on(
  updateLocalDevices,
  (_, devices) => devices,
);
