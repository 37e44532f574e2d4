import {useEffect} from 'react';
import {noop} from '@/shared/lib/handlers';
import {keepTrying} from '@/shared/lib/keep-trying';
import {debounce} from '@/shared/lib/rate-limit';
import {foreground} from '@/shared/platform/foreground';
import {network} from '@/shared/platform/network';
import type {TuyaDeviceBean} from '@/shared/platform/tuya';
import {$tuyaAuth} from '../account/tuya-auth';
import {getTuyaDevice} from '../devices';
import {flipSchema, mapDeviceState, parseDeviceSchema, parseSchema} from './data-points';
import {$tuyaDeviceStates, createState} from './device-states';

/** Reads the state of every device in the homes of the user. What can not be read stays as it was. */
export const fetchTuyaDevice = () => readDevices().catch(noop); // there is no network

const readDevices = async () => {
  if (!$tuyaAuth.getState().isTuyaAuthenticated) return;
  const before = $tuyaDeviceStates.getState();
  const devices = await getTuyaDevice();
  if (!devices) throw new Error('The homes could not be read');
  for (const device of devices) {
    const read = stateOf(device);
    if (read)
      createState({...read, state: {...read.state, ...changedSince(before[device.devId], device.devId)}});
  }
};

let stopTrying: () => void = noop;

/**
 * The same for whoever may have missed something, once for all who ask together. What fails is tried again: a device that
 * nobody has read counts as out of reach.
 */
export const readMissed = debounce(() => {
  stopTrying();
  stopTrying = keepTrying(readDevices);
}, 50);

/** Reads the devices again when the app was away, or the network. */
export const useTuyaDevicesGetDetails = () =>
  useEffect(() => {
    let isOffline = false;
    const stopWatching = network.onChange(isReachable => {
      if (isOffline && isReachable) readMissed();
      isOffline = isReachable === false;
    });
    const stopListening = foreground.onChange(isInFront => isInFront && readMissed());
    return () => {
      stopWatching();
      stopListening();
    };
  }, []);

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
