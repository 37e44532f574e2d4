import {createEvent} from 'effector';
import {useStoreMap} from 'effector-react';
import {oneOf, record, recordOf} from '@/shared/lib/shape';
import {createAppStore} from '@/shared/lib/store';

const statuses = ['NOT_REQUESTED', 'LOADING', 'INSTALLING', 'SUCCESS', 'FAILED'] as const;

export type FirmwareUpdateStatus = (typeof statuses)[number];

export const updateStatus = createEvent<{deviceId: string; status: FirmwareUpdateStatus}>();

/** How far the update of each device has come, by its id. It goes on when the app is started again. */
export const $firmwareUpdateStore = createAppStore(
  {},
  {persist: 'firmwareUpdateStore', shape: recordOf(record({status: oneOf(statuses)})), shared: true},
).on(updateStatus, (updates, {deviceId, status}) => ({
  ...updates,
  [deviceId]: {...updates[deviceId], status},
}));

export const useFirmwareUpdate = (deviceId: string) => {
  const status = useStoreMap({
    store: $firmwareUpdateStore,
    keys: [deviceId],
    fn: (updates, [id]) => updates[id]?.status ?? 'NOT_REQUESTED',
  });
  return {status, changeStatus: (next: FirmwareUpdateStatus) => updateStatus({deviceId, status: next})};
};
