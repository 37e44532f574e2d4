import {deviceApi} from '@/shared/api';
import {useFocusPoll} from '@/shared/lib/poll';
import {readDeviceListAgain} from './read-device-list-again';
import {useDevice} from './use-devices';

const LOOK_AGAIN_MS = 30_000;

/**
 * Another phone may take the device out of the account at any time. One that is near by Bluetooth would still obey. The
 * look for it is silent, and fetches nothing else, unless the device has gone.
 */
export const useIsListed = (deviceId: string) => {
  const isListed = useDevice(deviceId) !== null;
  useFocusPoll({
    read: async () => (await deviceApi.getV1Devices()).data.devices.map(({id}) => id),
    onReading: ids => {
      if (ids && !ids.includes(deviceId)) readDeviceListAgain();
    },
    every: LOOK_AGAIN_MS,
    isOn: isListed,
    inFocusOnly: false,
  });
  return isListed;
};
