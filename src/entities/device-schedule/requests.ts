import {useQuery} from '@tanstack/react-query';
import {TuyaSDK} from '@/entities/tuya';
import {mutationHook, useFetchCallbacks, useUnderWay} from '@/shared/api/query';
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
  const query = useQuery({queryKey, queryFn: () => fetchTimers(deviceId)});
  const flips = useUnderWay<TuyaTimerStatusRequest>(toggling);
  return {...query, data: query.data && flips.reduce(flip, query.data)};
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

const toggling = ['tuya-timer-toggling'];

export const useScheduleToggle = mutationHook({
  severalAtOnce: 'all',
  mutationKey: toggling,
  mutationFn: TuyaSDK.timer.updateTimerStatus,
  onSuccess: async (_answer, change, _kept, {client}) => {
    const queryKey = VACUUM_QUERY_KEYS.list(change.devId);
    // What was asked for before would put the old position back.
    await client.cancelQueries({queryKey});
    client.setQueryData<TuyaTimer[]>(queryKey, timers => timers && flip(timers, change));
  },
  meta,
});

const flip = (timers: TuyaTimer[], {ids, timerUpdate}: TuyaTimerStatusRequest) =>
  timers.map(timer => (ids.includes(timer.id) ? {...timer, status: timerUpdate === 'OPEN'} : timer));
