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
  /** The current values by code, as the device reported them. */
  state: Record<string, unknown>;
  /** What it was told to become and has not reported yet, by code. */
  ordered?: Record<string, unknown>;
  /** Whether the platform reaches the device. */
  isOnline: boolean;
  /** Whether the phone has a network. */
  isNetworkStatus: boolean;
};

/** A device that has been heard of before it was read has its two flags alone. */
export type KnownTuyaDevice = Partial<TuyaDeviceState>;

/** Values by code. */
export type TuyaOrder = {deviceId: string; values: Record<string, unknown>};

type States = Partial<Record<string, KnownTuyaDevice>>;

export const createState = createEvent<TuyaDeviceState>();
export const updateDataPoint = createEvent<{deviceId: string; dataPoint: TuyaDataPoint}>();
export const updateOnlineStatus = createEvent<{deviceId: string; isOnline: boolean}>();
export const updateNetworkStatus = createEvent<{deviceId: string; isNetworkStatus: boolean}>();
export const cleanState = createEvent();
/** The device is being told these values. They end with its own report of them, or when nobody expects it any more. */
export const orderValues = createEvent<TuyaOrder>();
export const endOrder = createEvent<TuyaOrder>();

/** What the platform last said of each device. An update that changes nothing changes no object. */
export const $tuyaDeviceStates = createAppStore<States>({})
  .on(createState, (states, device) => change(states, device.deviceId, device))
  .on(updateDataPoint, (states, {deviceId, dataPoint: {key, value}}) => {
    const {dpMap, state, ordered} = states[deviceId] ?? {};
    const code = getPropAny(dpMap, key);
    if (typeof code !== 'string') return states;
    const reported = {[code]: value};
    return change(states, deviceId, {state: {...state, ...reported}, ...without(ordered, reported)});
  })
  .on(orderValues, (states, {deviceId, values}) =>
    change(states, deviceId, {ordered: {...states[deviceId]?.ordered, ...values}}),
  )
  .on(endOrder, (states, {deviceId, values}) =>
    change(states, deviceId, without(states[deviceId]?.ordered, values)),
  )
  .on([updateOnlineStatus, updateNetworkStatus], (states, {deviceId, ...flag}) =>
    change(states, deviceId, flag),
  )
  .reset(cleanState);

export const isUnreported = ({deviceId, values}: TuyaOrder) => {
  const {ordered = {}} = $tuyaDeviceStates.getState()[deviceId] ?? {};
  return Object.entries(values).some(([code, value]) => ordered[code] === value);
};

/** Whether the device has said that it is as ordered. */
export const hasReported = ({deviceId, values}: TuyaOrder) => {
  const {state = {}} = $tuyaDeviceStates.getState()[deviceId] ?? {};
  return Object.entries(values).every(([code, value]) => state[code] === value);
};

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

/** What was ordered later for the same codes stays. */
function without(ordered: Record<string, unknown> | undefined, ended: Record<string, unknown>) {
  if (!ordered) return {};
  const left = Object.entries(ordered).filter(([code, value]) => ended[code] !== value);
  return {ordered: left.length > 0 ? Object.fromEntries(left) : undefined};
}

/** Whether the device can be read and commanded now. */
export const isReachable = (device: KnownTuyaDevice | null) =>
  device?.isOnline === true && device.isNetworkStatus === true;
