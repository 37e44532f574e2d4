import {createEvent} from 'effector';
import {useStoreMap} from 'effector-react';
import {followIds} from '@/shared/lib/appliance-ids';
import {createAppStore} from '@/shared/lib/store';

type DeviceState = {
  /** The water boils first, and is then kept at the chosen temperature. */
  isHeatingWithBoiling: boolean;
};

export const updateDeviceState = createEvent<{deviceId: string} & DeviceState>();

/** What the app remembers of each kettle, by device id. A kettle without an entry heats without boiling. */
export const $deviceState = createAppStore<Partial<Record<string, DeviceState>>>({}, {session: true}).on(
  updateDeviceState,
  (states, {deviceId, isHeatingWithBoiling}) =>
    states[deviceId]?.isHeatingWithBoiling === isHeatingWithBoiling
      ? states
      : {...states, [deviceId]: {isHeatingWithBoiling}},
);

followIds($deviceState);

export const useIsHeatingWithBoiling = (deviceId: string) =>
  useStoreMap({
    store: $deviceState,
    keys: [deviceId],
    fn: (states, [id]) => states[id]?.isHeatingWithBoiling ?? false,
  });
