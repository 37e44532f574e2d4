/*
 * Changes or deletes an existing timer of the vacuum. The timer is read from the cached list,
 * fills the form and hands its days to the schedule model, where the page of days can change them.
 * Saving sends a new timer together with the removal of the old one, while deleting sends the
 * removal alone.
 */
import {useQueryClient} from '@tanstack/react-query';
import {useEffect, useState} from 'react';
import {
  changeTimer,
  deviceScheduleModel,
  useScheduleRemove,
  useScheduleReplace,
  VACUUM_QUERY_KEYS,
} from '@/entities/device-schedule';
import {DeviceScheduleForm} from '@/pages/device-schedule-form';
import {askToDelete} from '@/shared/lib/ask-to-delete';
import {useWhenOnTop} from '@/shared/lib/navigation';
import {Snack, say, untilTouched} from '@/shared/lib/snack';
import type {TuyaTimer} from '@/shared/platform/tuya';
import {useMove} from '@/shared/routes';
import {SubmitButton} from '@/shared/ui/organisms';
import {useHeaderButton} from '@/shared/ui/stack';
import {AwaitedPage, type TuyaScreenProps, tuyaScreen} from '@/widgets/device-screen';
import {useCleaningTimer} from './use-cleaning-timer';

type Props = TuyaScreenProps & {taskId?: string};

const DeviceScheduleUpdateConnector = ({tuyaDeviceId, taskId = ''}: Props) => {
  const {isAwaited, choices, toTimer, toForm} = useCleaningTimer(tuyaDeviceId);
  const timer = useListedTimer(tuyaDeviceId, taskId);
  // Prepared once for both ways out: the delete button sends it by itself, the form sends it
  // beside the new timer.
  const removal = changeTimer(tuyaDeviceId, taskId, 'DELETE');
  // The form has no field for this, so it is carried over to the new timer: true becomes 1 and
  // false becomes 0, and a scenario that was off stays off when edited.
  const status = Number(Boolean(timer.status)); // counts if the platform has lost the timer by then
  const {to, back} = useMove<{deviceScheduleDaySelect: undefined}>();
  const whenOnTop = useWhenOnTop();
  const change = useScheduleReplace({
    // A replacement can succeed by half: the new timer is there but the old one is not gone, and
    // the user then hears of the failed removal.
    onSuccess: ({isOldGone}) => (isOldGone ? tellSaved() : tellNotRemoved()),
    onError: tellNotSaved,
  });
  const deletion = useScheduleRemove({
    onSuccess: tellRemoved,
    onError: () => {
      tellNotRemoved();
      // Goes back only while this page is on top, as the user may have moved on before the answer
      // came.
      whenOnTop(back); // the list may know better
    },
  });
  return (
    <>
      <SubmitButton
        title="Удалить"
        isLoading={deletion.isLoading}
        submitHandle={() =>
          askToDelete('Подтверждение', 'Вы действительно хотите удалить этот сценарий?', () =>
            deletion.send(removal, back),
          )
        }
        setButton={useHeaderButton()}
      />
      {isAwaited ? (
        <AwaitedPage />
      ) : (
        <DeviceScheduleForm
          {...choices}
          type="UPDATE"
          defaults={toForm(timer)}
          isLoading={change.isLoading}
          onDaySelectPress={() => to('deviceScheduleDaySelect')}
          onSubmit={values => change.send({timer: {...toTimer(values), status}, removal}, back)}
        />
      )}
    </>
  );
};

/** The timer as the list below this page knows it. Its days are then the chosen ones. */
const useListedTimer = (tuyaDeviceId: string, taskId: string) => {
  const client = useQueryClient();
  // The initializer runs once, so a later refresh of the list does not change the timer under a
  // form in use. It reads the cache and fetches nothing; a list that is not cached or lacks the id
  // gives NO_TIMER.
  const [timer] = useState(
    () =>
      client.getQueryData<TuyaTimer[]>(VACUUM_QUERY_KEYS.list(tuyaDeviceId))?.find(({id}) => id === taskId) ??
      NO_TIMER,
  );
  useEffect(() => {
    // A timer without loops leaves the model as it is. What is written here is cleared by
    // useCleaningTimer when the page goes.
    if (timer.loops) deviceScheduleModel.updateSchedule(timer.loops);
  }, [timer]);
  return timer;
};

/**
 * With this the form opens at midnight and the new timer counts as switched on.
 */
const NO_TIMER = {time: '00:00', loops: '', dps: {}, status: true};

const tellSaved = () => Snack.info({message: 'Сценарий успешно обновлен!', ...untilTouched});
const tellRemoved = () => Snack.info({message: 'Сценарий успешно удален!', ...untilTouched});
const tellNotSaved = say('Что-то пошло не так. Попробуйте еще раз.', untilTouched);
const tellNotRemoved = say('Ошибка удаления сценария. Попробуйте еще раз.');

export const DeviceScheduleUpdateScreen = tuyaScreen(DeviceScheduleUpdateConnector);
