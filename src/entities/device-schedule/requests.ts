import {type QueryClient, useQuery} from '@tanstack/react-query';
import {TuyaSDK} from '@/entities/tuya';
import {mutationHook, useFetchCallbacks} from '@/shared/api/query';
import type {TuyaTimer, TuyaTimerRequest, TuyaTimerStatusRequest} from '@/shared/platform/tuya';

export const VACUUM_QUERY_KEYS = {
  all: ['tuya-timers'],
  list: (deviceId: string) => [...VACUUM_QUERY_KEYS.all, deviceId],
};

/** A device's own timers, in the platform's order. */
export const useScheduleList = ({
  deviceId,
  onError,
}: {
  deviceId: string;
  onError?: (error: unknown) => void;
}) => {
  const queryKey = VACUUM_QUERY_KEYS.list(deviceId);
  useFetchCallbacks(queryKey, {onError});
  return useQuery({queryKey, queryFn: () => fetchTimers(deviceId)});
};

const fetchTimers = async (devId: string) => {
  const groups = await TuyaSDK.timer.getAllTimerList({taskName: '', devId, timerDeviceType: 'DEVICE'});
  return groups[0]?.timers ?? [];
};

const meta = {isPressed: false};

export const useScheduleCreate = mutationHook({
  mutationFn: TuyaSDK.timer.addTimer,
  waitsFor: () => [VACUUM_QUERY_KEYS.all],
  meta,
});

export const useScheduleRemove = mutationHook({
  mutationFn: TuyaSDK.timer.updateTimerStatus,
  waitsFor: ({devId}) => [VACUUM_QUERY_KEYS.list(devId)],
  // Another phone may have deleted it.
  onError: (_error, {devId}, _kept, {client}) =>
    void client.invalidateQueries({queryKey: VACUUM_QUERY_KEYS.list(devId)}),
  meta,
});

/** Adds the changed timer before the old one goes: a failure leaves one too many, never none. */
export const useScheduleReplace = mutationHook({
  mutationFn: async ({timer, removal}: {timer: TuyaTimerRequest; removal: TuyaTimerStatusRequest}) => {
    await TuyaSDK.timer.addTimer(timer);
    return TuyaSDK.timer.updateTimerStatus(removal).then(
      () => ({isOldGone: true}),
      () => ({isOldGone: false}),
    );
  },
  waitsFor: () => [VACUUM_QUERY_KEYS.all],
  meta,
});

export const useScheduleToggle = mutationHook({
  severalAtOnce: 'all',
  mutationFn: TuyaSDK.timer.updateTimerStatus,
  onMutate: async (change, {client}) => {
    // What was asked for before would put the old position back.
    await client.cancelQueries({queryKey: VACUUM_QUERY_KEYS.list(change.devId)});
    showStatus(client, change, change.timerUpdate === 'OPEN');
  },
  onError: (_error, change, _kept, {client}) => showStatus(client, change, change.timerUpdate !== 'OPEN'),
  meta,
});

const showStatus = (client: QueryClient, {devId, ids}: TuyaTimerStatusRequest, status: boolean) =>
  client.setQueryData<TuyaTimer[]>(VACUUM_QUERY_KEYS.list(devId), timers =>
    timers?.map(timer => (ids.includes(timer.id) ? {...timer, status} : timer)),
  );
