/*
 * Lists the schedules of a Tuya device, with a header button to add one, a press to edit and a
 * switch to turn one on or off. The list is read, refreshed and retried through one query, while
 * switching is a request of its own that reports success in a snack.
 */
import {changeTimer, useScheduleList, useScheduleToggle} from '@/entities/device-schedule';
import {DeviceScheduleList} from '@/pages/device-schedule-list';
import {apiErrorGuard} from '@/shared/api';
import {useWait} from '@/shared/api/query';
import {useRefreshing} from '@/shared/api/use-refreshing';
import {Snack, tellOnce, untilTouched} from '@/shared/lib/snack';
import {useMove} from '@/shared/routes';
import {SubmitButton} from '@/shared/ui/organisms';
import {useHeaderButton} from '@/shared/ui/stack';
import {type TuyaScreenProps, tuyaScreen} from '@/widgets/device-screen';
import type {DeviceSettingsRoutes} from './routes';

/**
 * Works with the Tuya id, not the app's own device id; tuyaScreen at the bottom supplies it.
 */
const DeviceScheduleListConnector = ({tuyaDeviceId}: TuyaScreenProps) => {
  const listed = useScheduleList({deviceId: tuyaDeviceId, onError: tellNotLoaded});
  const {isLoading, onRetry} = useWait(listed);
  const {isRefreshing, onRefresh} = useRefreshing(listed.refetch);
  const {send} = useScheduleToggle({onSuccess: tellSaved});
  const {to} = useMove<DeviceSettingsRoutes>();
  // A switch turned on for timer 7 sends 'OPEN' for that id on this device; turned off, it sends
  // 'CLOSE'.
  const toggle = (id: string, isOn: boolean) => send(changeTimer(tuyaDeviceId, id, isOn ? 'OPEN' : 'CLOSE'));
  return (
    <>
      <SubmitButton
        title="Добавить"
        submitHandle={() => to('deviceScheduleCreate')}
        setButton={useHeaderButton()}
      />
      <DeviceScheduleList
        data={listed.data}
        isInitialLoading={isLoading}
        onRetry={onRetry}
        isRefreshing={isRefreshing}
        onRefresh={onRefresh}
        onSchedulePress={taskId => to('deviceScheduleUpdate', {taskId})}
        onScheduleToggle={toggle}
      />
    </>
  );
};

/**
 * Replaces only the message for unknown failures; the other kinds are left to apiErrorGuard.
 */
const tellNotLoaded = apiErrorGuard({
  unknown: () => Snack.error({message: 'Что-то пошло не так. Попробуйте еще раз.', ...untilTouched}),
});

const tellSaved = () => tellOnce({message: 'Сценарий успешно сохранен!', ...untilTouched});

/**
 * The wrapper is applied once, at load, so it must come after the connector, a const that can't be
 * read earlier.
 */
export const DeviceScheduleListScreen = tuyaScreen(DeviceScheduleListConnector);
