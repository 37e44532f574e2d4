/*
 * Turns the stored data points of a device into the readings and the single status that an air
 * cleaner is shown with.
 */
import type {AirCleanerStatus} from '@/entities/air-cleaner';
import {getPropBoolean, getPropNumber, getPropString} from '@/shared/lib/props';
import {isReachable, type KnownTuyaDevice} from '../device-state';

/** What the device's data points say of an air cleaner. */
export const readAirCleaner = (device: KnownTuyaDevice | null) => {
  const values = device?.meta?.productId ? device.state : undefined;
  const isOnline = isReachable(device);
  const statusSwitch = getPropBoolean(values, 'switch', false);
  const isStopping = getPropNumber(values, 'countdown_left', 0) !== 0;
  // Asked apart from the value, since `statusSwitch` is false both for a switch that is off and
  // for one not reported yet.
  const hasSwitch = device?.state !== undefined && Object.hasOwn(device.state, 'switch');
  return {
    status: statusOf({isOnline, hasSwitch, statusSwitch, isStopping}),
    isOnline,
    statusSwitch,
    statusFilter: getPropNumber(values, 'filter', 0),
    statusAirQuality: getPropString(values, 'air_quality', 'unknown'),
  };
};

type Facts = {isOnline: boolean; hasSwitch: boolean; statusSwitch: boolean; isStopping: boolean};

/**
 * The order matters: an unreachable device is NOT_AVAILABLE whatever its last values say. Online
 * with the switch on, a `countdown_left` of 30 gives DELAY_STOP and 0 gives ON.
 */
const statusOf = ({isOnline, hasSwitch, statusSwitch, isStopping}: Facts): AirCleanerStatus => {
  if (!isOnline) return 'NOT_AVAILABLE';
  if (!hasSwitch) return 'NOT_READY';
  if (!statusSwitch) return 'READY';
  return isStopping ? 'DELAY_STOP' : 'ON';
};
