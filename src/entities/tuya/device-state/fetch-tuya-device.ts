import {useEffect} from 'react';
import {foreground} from '@/shared/platform/foreground';
import {network} from '@/shared/platform/network';
import type {TuyaDeviceBean} from '@/shared/platform/tuya';
import {getTuyaDevice} from '../devices';
import {flipSchema, mapDeviceState, parseDeviceSchema, parseSchema} from './data-points';
import {$tuyaDeviceStates, createState} from './device-states';

/** Reads the state of every device in the homes of the user. What can not be read stays as it was. */
export const fetchTuyaDevice = async () => {
  const before = $tuyaDeviceStates.getState();
  const devices = await getTuyaDevice().catch(() => null); // nobody has signed in, or there is no network
  for (const device of devices ?? []) {
    const read = stateOf(device);
    if (read)
      createState({...read, state: {...read.state, ...changedSince(before[device.devId], device.devId)}});
  }
};

/** Reads them at once, and whenever something may have been missed: the app was away, or the network. */
export const useTuyaDevicesGetDetails = () => {
  useEffect(() => {
    fetchTuyaDevice();
    let isOffline = false;
    const stopWatching = network.onChange(isReachable => {
      if (isOffline && isReachable) fetchTuyaDevice();
      isOffline = isReachable === false;
    });
    const stopListening = foreground.onChange(isInFront => isInFront && fetchTuyaDevice());
    return () => {
      stopWatching();
      stopListening();
    };
  }, []);
  return {fetchTuyaDevice};
};

const stateOf = (device: TuyaDeviceBean) => {
  const dpMap = parseDeviceSchema(device.schema);
  const schema = parseSchema(device.schema);
  const state = mapDeviceState(device);
  if (!dpMap || !schema || !state) return;
  return {
    deviceId: device.devId,
    dpMap,
    dpMapReversed: flipSchema(dpMap),
    meta: {productId: device.productId},
    schema,
    state,
    isOnline: device.isOnline,
    isNetworkStatus: network.isReachable() !== false,
  };
};

/** What the device has reported while its home was being read is newer than what was read. */
const changedSince = (before: {state?: Record<string, unknown>} | undefined, deviceId: string) => {
  const now = $tuyaDeviceStates.getState()[deviceId]?.state ?? {};
  return Object.fromEntries(Object.entries(now).filter(([code, value]) => before?.state?.[code] !== value));
};
