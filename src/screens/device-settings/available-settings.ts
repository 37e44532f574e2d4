import type {LocalDevice} from '@/entities/device';
import {DEVICES_WITH_HISTORY} from '@/entities/device-family';
import type {DeviceProtocolEnum} from '@/shared/api';

type Known = {
  /** What the catalogue says of the model; undefined for one that it lacks. */
  protocol?: DeviceProtocolEnum;
  isUpdateOpen: boolean;
  hasClock: boolean;
};

/** Which rows the settings of a device have. One that another account shares has the same. */
export const availableSettings = (
  {type}: Pick<LocalDevice, 'type'>,
  {protocol, isUpdateOpen, hasClock}: Known,
) => ({
  isRenameAvailable: true,
  isPlacingAvailable: true,
  isScheduleAvailable: type === 'VACUUM_CLEANER',
  isStartTimerAvailable: type === 'AIR_PURIFIER',
  isStopTimerAvailable: type === 'AIR_PURIFIER',
  isResetFilterAvailable: type === 'AIR_PURIFIER',
  isLightingAvailable: false,
  isHistoryAvailable: DEVICES_WITH_HISTORY.includes(type),
  isSoftwareUpdateAvailable: isUpdateOpen && protocol === 'WIFI',
  isTimeSynchronizationAvailable: type === 'COFFEE' && hasClock,
});
