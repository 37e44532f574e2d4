import {useEffect} from 'react';
import {noop} from '@/shared/lib/handlers';
import {keepTrying} from '@/shared/lib/keep-trying';
import {foreground} from '@/shared/platform/foreground';
import {network} from '@/shared/platform/network';
import type {TuyaDeviceBean} from '@/shared/platform/tuya';
import {useTuyaAuth} from '../account/tuya-auth';
import {getTuyaDevice} from '../devices';
import {flipSchema, mapDeviceState, parseDeviceSchema, parseSchema} from './data-points';
import {$tuyaDeviceStates, createState} from './device-states';

/** Reads the state of every device in the homes of the user. What can not be read stays as it was. */
export const fetchTuyaDevice = () => readDevices().catch(noop); // nobody has signed in, or there is no network

const readDevices = async () => {
  const before = $tuyaDeviceStates.getState();
  const devices = await getTuyaDevice();
  if (!devices) throw new Error('The homes could not be read');
  for (const device of devices) {
    const read = stateOf(device);
    if (read)
      createState({...read, state: {...read.state, ...changedSince(before[device.devId], device.devId)}});
  }
};

/**
 * Reads them once the SDK has signed in, and whenever something may have been missed: the app was away, or the network.
 * What fails is tried again: a device that nobody has read counts as out of reach.
 */
export const useTuyaDevicesGetDetails = () => {
  const {isTuyaAuthenticated} = useTuyaAuth();
  useEffect(() => {
    if (!isTuyaAuthenticated) return;
    let stopTrying = keepTrying(readDevices);
    const readAgain = () => {
      stopTrying();
      stopTrying = keepTrying(readDevices);
    };
    let isOffline = false;
    const stopWatching = network.onChange(isReachable => {
      if (isOffline && isReachable) readAgain();
      isOffline = isReachable === false;
    });
    const stopListening = foreground.onChange(isInFront => isInFront && readAgain());
    return () => {
      stopTrying();
      stopWatching();
      stopListening();
    };
  }, [isTuyaAuthenticated]);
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
