import {replaceEqualDeep} from '@tanstack/react-query';
import {createEvent} from 'effector';
import {useStoreMap} from 'effector-react';
import {getPropAny} from '@/shared/lib/props';
import {createAppStore} from '@/shared/lib/store';
import type {TuyaDataPoint, TuyaSchemaEntry} from './data-points';

export type TuyaDeviceState = {
  deviceId: string;
  /** From data-point id to code. */
  dpMap: Record<string, string>;
  /** From code to data-point id. */
  dpMapReversed: Record<string, string>;
  meta: {productId: string};
  schema: TuyaSchemaEntry[];
  /** The current values by code. */
  state: Record<string, unknown>;
  /** Whether the platform reaches the device. */
  isOnline: boolean;
  /** Whether the phone has a network. */
  isNetworkStatus: boolean;
};

/** A device that has been heard of before it was read has its two flags alone. */
export type KnownTuyaDevice = Partial<TuyaDeviceState>;

type States = Partial<Record<string, KnownTuyaDevice>>;

export const createState = createEvent<TuyaDeviceState>();
export const updateDataPoint = createEvent<{deviceId: string; dataPoint: TuyaDataPoint}>();
export const updateOnlineStatus = createEvent<{deviceId: string; isOnline: boolean}>();
export const updateNetworkStatus = createEvent<{deviceId: string; isNetworkStatus: boolean}>();
export const cleanState = createEvent();

/** What the platform last said of each device. An update that changes nothing changes no object. */
export const $tuyaDeviceStates = createAppStore<States>({})
  .on(createState, (states, device) => change(states, device.deviceId, device))
  .on(updateDataPoint, (states, {deviceId, dataPoint: {key, value}}) => {
    const {dpMap, state} = states[deviceId] ?? {};
    const code = getPropAny(dpMap, key);
    return typeof code === 'string' ? change(states, deviceId, {state: {...state, [code]: value}}) : states;
  })
  .on([updateOnlineStatus, updateNetworkStatus], (states, {deviceId, ...flag}) =>
    change(states, deviceId, flag),
  )
  .reset(cleanState);

/** Null for a device that nobody has heard of. Draws again only when this one changes. */
export const useTuyaDeviceState = (deviceId: string) =>
  useStoreMap({
    store: $tuyaDeviceStates,
    keys: [deviceId],
    fn: (states, [id]) => states[id] ?? null,
  });

function change(states: States, deviceId: string, fields: KnownTuyaDevice) {
  return replaceEqualDeep(states, {...states, [deviceId]: {...states[deviceId], ...fields}});
}

/** Whether the device can be read and commanded now. */
export const isReachable = (device: KnownTuyaDevice | null) =>
  device?.isOnline === true && device.isNetworkStatus === true;
