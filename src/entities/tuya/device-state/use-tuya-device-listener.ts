import {useEffect} from 'react';
import {type TuyaDeviceEvent, TuyaSDK} from '@/shared/platform/tuya';
import {parseDataPoints} from './data-points';
import {updateDataPoint, updateNetworkStatus, updateOnlineStatus} from './device-states';

/** Keeps the device's state live while `isFocus` holds. Any number of components may hold the same device. */
export const useTuyaDeviceListener = ({deviceId, isFocus}: {deviceId: string; isFocus: boolean}) =>
  useEffect(() => (isFocus ? holdListener(deviceId) : undefined), [deviceId, isFocus]);

const holders = new Map<string, number>();

/** The SDK knows one listener a device: the first holder registers it, the last one ends it. */
const holdListener = (devId: string) => {
  const {device} = TuyaSDK;
  const count = (change: number) => {
    const number = (holders.get(devId) ?? 0) + change;
    holders.set(devId, number);
    return number;
  };
  if (count(1) === 1) device.registerDevListener({devId}, 'onDpUpdate', hear).catch(nothingToHear);
  return () => {
    if (count(-1) === 0) device.unRegisterDeviceListener(devId).catch(nothingToHear);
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

/** Without the SDK there are no events either. */
const nothingToHear = () => undefined;
