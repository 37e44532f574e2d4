import {useEffect} from 'react';
import {keepTrying} from '@/shared/lib/keep-trying';
import type {TuyaDeviceEvent} from '@/shared/platform/tuya';
import {useTuyaAuth} from '../account/tuya-auth';
import {TuyaSDK} from '../sdk';
import {parseDataPoints} from './data-points';
import {updateDataPoint, updateNetworkStatus, updateOnlineStatus} from './device-states';
import {readMissed} from './fetch-tuya-device';

/**
 * Keeps the device's state live while `isFocus` holds, once the SDK has signed in: reads it, and follows its events. Any
 * number of components may hold the same device.
 */
export const useTuyaDeviceListener = ({deviceId, isFocus}: {deviceId: string; isFocus: boolean}) => {
  const {isTuyaAuthenticated} = useTuyaAuth();
  const isHeld = isFocus && isTuyaAuthenticated && deviceId !== '';
  useEffect(() => (isHeld ? hold(deviceId) : undefined), [deviceId, isHeld]);
};

type Holding = {holders: number; stopTrying: () => void};

const held = new Map<string, Holding>();

/** The SDK knows one listener a device: the first holder registers it, the last one ends it. */
const hold = (devId: string) => {
  const {device} = TuyaSDK;
  const holding = held.get(devId) ?? {
    holders: 0,
    stopTrying: keepTrying(() => device.registerDevListener({devId}, 'onDpUpdate', hear).then(readMissed)),
  };
  holding.holders += 1;
  held.set(devId, holding);
  return () => {
    holding.holders -= 1;
    if (holding.holders > 0) return;
    held.delete(devId);
    holding.stopTrying();
    device.unRegisterDeviceListener(devId).catch(() => undefined); // without the SDK there is nothing to end
  };
};

/** Takes the events of all devices. */
const hear = ({devId: deviceId, type, dpStr, online, status}: TuyaDeviceEvent) => {
  if (type === 'onDpUpdate') {
    for (const dataPoint of parseDataPoints(dpStr)) updateDataPoint({deviceId, dataPoint});
  }
  if (type === 'onStatusChanged') {
    updateOnlineStatus({deviceId, isOnline: typeof online === 'boolean' ? online : online !== '0'});
  }
  if (type === 'onNetworkStatusChanged') updateNetworkStatus({deviceId, isNetworkStatus: status ?? false});
};
