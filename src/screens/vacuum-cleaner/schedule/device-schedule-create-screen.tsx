/*
 * Creates a cleaning timer from the schedule form. The form's values pass through toTimer, which
 * adds the days chosen on a separate page; those come from the shared schedule model and not from
 * the form. The step back is handed to send with the new timer.
 */
import {useScheduleCreate} from '@/entities/device-schedule';
import {DeviceScheduleForm} from '@/pages/device-schedule-form';
import {Snack, say, untilTouched} from '@/shared/lib/snack';
import {useMove} from '@/shared/routes';
import {AwaitedPage, type TuyaScreenProps, tuyaScreen} from '@/widgets/device-screen';
import {useCleaningTimer} from './use-cleaning-timer';

const DeviceScheduleCreateConnector = ({tuyaDeviceId}: TuyaScreenProps) => {
  const {isAwaited, choices, toTimer} = useCleaningTimer(tuyaDeviceId);
  const {send, isLoading} = useScheduleCreate({onSuccess: tellCreated, onError: tellNotCreated});
  const {to, back} = useMove<{deviceScheduleDaySelect: undefined}>();
  // This return has to stay below the hooks, since React needs the same hooks in the same order at
  // each render.
  if (isAwaited) return <AwaitedPage />;
  return (
    <DeviceScheduleForm
      {...choices}
      type="CREATE"
      isLoading={isLoading}
      onDaySelectPress={() => to('deviceScheduleDaySelect')}
      onSubmit={values => send(toTimer(values), back)}
    />
  );
};

const tellCreated = () => Snack.info({message: 'Сценарий пылесоса успешно добавлен!', ...untilTouched});
const tellNotCreated = say('Что-то пошло не так. Попробуйте добавить сценари снова.', untilTouched);

export const DeviceScheduleCreateScreen = tuyaScreen(DeviceScheduleCreateConnector);
