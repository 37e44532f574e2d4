import {useQueryClient} from '@tanstack/react-query';
import {useEffect, useState} from 'react';
import {
  changeTimer,
  deviceScheduleModel,
  useScheduleCreate,
  useScheduleRemove,
  VACUUM_QUERY_KEYS,
} from '@/entities/device-schedule';
import {DeviceScheduleForm, type DeviceScheduleFormValues} from '@/pages/device-schedule-form';
import {askToDelete} from '@/shared/lib/ask-to-delete';
import {useOneAtATime} from '@/shared/lib/handlers';
import {Snack, say, untilTouched} from '@/shared/lib/snack';
import type {TuyaTimer} from '@/shared/platform/tuya';
import {useMove} from '@/shared/routes';
import {SubmitButton} from '@/shared/ui/organisms';
import {useHeaderButton} from '@/shared/ui/stack';
import {type TuyaScreenProps, tuyaScreen} from '@/widgets/device-screen';
import {useCleaningTimer} from './use-cleaning-timer';

type Props = TuyaScreenProps & {taskId?: string};

const DeviceScheduleUpdateConnector = ({tuyaDeviceId, taskId = ''}: Props) => {
  const {choices, toTimer, toForm} = useCleaningTimer(tuyaDeviceId);
  const timer = useListedTimer(tuyaDeviceId, taskId);
  const {mutateAsync: create, isLoading} = useScheduleCreate({onError: tellNotSaved});
  const {mutateAsync: remove, isLoading: isRemoving} = useScheduleRemove({onError: tellNotRemoved});
  const {to, back} = useMove<{deviceScheduleDaySelect: undefined}>();
  const removal = changeTimer(tuyaDeviceId, taskId, 'DELETE');

  const submit = useOneAtATime(async (values: DeviceScheduleFormValues) => {
    // In this order a failure leaves one scenario too many, never none.
    await create(toTimer(values));
    deviceScheduleModel.resetSchedule();
    await remove(removal).then(tell('Сценарий успешно обновлен!')).finally(back);
  });
  const removeForGood = useOneAtATime(() =>
    remove(removal).then(tell('Сценарий успешно удален!')).finally(back),
  );
  return (
    <>
      <SubmitButton
        title="Удалить"
        isLoading={isRemoving}
        submitHandle={() =>
          askToDelete('Подтверждение', 'Вы действительно хотите удалить этот сценарий?', removeForGood)
        }
        setButton={useHeaderButton()}
      />
      <DeviceScheduleForm
        {...choices}
        type="UPDATE"
        defaults={toForm(timer)}
        isLoading={isLoading}
        onDaySelectPress={() => to('deviceScheduleDaySelect')}
        onSubmit={submit}
      />
    </>
  );
};

/** The timer as the list below this page knows it. Its days are then the chosen ones. */
const useListedTimer = (tuyaDeviceId: string, taskId: string) => {
  const client = useQueryClient();
  const [timer] = useState(
    () =>
      client.getQueryData<TuyaTimer[]>(VACUUM_QUERY_KEYS.list(tuyaDeviceId))?.find(({id}) => id === taskId) ??
      NO_TIMER,
  );
  useEffect(() => {
    if (timer.loops) deviceScheduleModel.updateSchedule(timer.loops);
  }, [timer]);
  return timer;
};

const NO_TIMER = {time: '00:00', loops: '', dps: {}};

const tell = (message: string) => () => Snack.info({message, ...untilTouched});
const tellNotSaved = say('Что-то пошло не так. Попробуйте еще раз.', untilTouched);
const tellNotRemoved = say('Ошибка удаления сценария. Попробуйте еще раз.');

export const DeviceScheduleUpdateScreen = tuyaScreen(DeviceScheduleUpdateConnector);
