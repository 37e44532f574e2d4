import {replaceEqualDeep} from '@tanstack/react-query';
import {createEvent} from 'effector';
import {type DeviceCatalogue, deviceCatalogue} from '@/shared/api';
import {createAppStore} from '@/shared/lib/store';

export const updateDevicesConfig = createEvent<DeviceCatalogue>();

/** What the cloud last said of the account's models. An equal answer changes nothing. */
export const $devicesConfig = createAppStore<DeviceCatalogue | null>(null, {
  session: true,
  persist: 'devices-config',
  shape: deviceCatalogue,
}).on(updateDevicesConfig, replaceEqualDeep);
