import {useQuery} from '@tanstack/react-query';
import {TuyaSDK} from '@/entities/tuya';
import {mutationHook, queryClient, useFetchCallbacks, useUnderWay} from '@/shared/api/query';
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

/**
 * Adds the changed timer before the old one goes: a failure leaves one too many, never none. It is as on or off as the old
 * one is by then, which may have been switched since the form was opened.
 */
export const useScheduleReplace = mutationHook({
  mutationFn: async ({timer, removal}: {timer: TuyaTimerRequest; removal: TuyaTimerStatusRequest}) => {
    const old = await findTimer(removal);
    await TuyaSDK.timer.addTimer(old ? {...timer, status: Number(Boolean(old.status))} : timer);
    return TuyaSDK.timer.updateTimerStatus(removal).then(
      () => ({isOldGone: true}),
      () => ({isOldGone: false}),
    );
  },
  waitsFor: () => [VACUUM_QUERY_KEYS.all],
  meta,
});

/** As the platform has it, once it has done what it is being told. */
const findTimer = async ({devId, ids}: TuyaTimerStatusRequest) => {
  const flips = queryClient.getMutationCache().findAll({mutationKey: toggling, status: 'pending'});
  const timers = await fetchTimers(devId);
  return flips
    .reduce((flipped, {state}) => flip(flipped, state.variables as TuyaTimerStatusRequest), timers)
    .find(({id}) => ids.includes(id));
};

const toggling = ['tuya-timer-toggling'];

export const useScheduleToggle = mutationHook({
  severalAtOnce: 'all',
  mutationKey: toggling,
  mutationFn: TuyaSDK.timer.updateTimerStatus,
  doubts: ({devId}) => [VACUUM_QUERY_KEYS.list(devId)],
  onSuccess: (_answer, change, _kept, {client}) =>
    void client.setQueryData<TuyaTimer[]>(
      VACUUM_QUERY_KEYS.list(change.devId),
      timers => timers && flip(timers, change),
    ),
  meta,
});

const flip = (timers: TuyaTimer[], {ids, timerUpdate}: TuyaTimerStatusRequest) =>
  timers.map(timer => (ids.includes(timer.id) ? {...timer, status: timerUpdate === 'OPEN'} : timer));
