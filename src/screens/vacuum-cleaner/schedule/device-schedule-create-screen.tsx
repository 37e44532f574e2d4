import {deviceScheduleModel, useScheduleCreate} from '@/entities/device-schedule';
import {DeviceScheduleForm, type DeviceScheduleFormValues} from '@/pages/device-schedule-form';
import {useOneAtATime} from '@/shared/lib/handlers';
import {Snack, say, untilTouched} from '@/shared/lib/snack';
import {useMove} from '@/shared/routes';
import {type TuyaScreenProps, tuyaScreen} from '@/widgets/device-screen';
import {useCleaningTimer} from './use-cleaning-timer';

const DeviceScheduleCreateConnector = ({tuyaDeviceId}: TuyaScreenProps) => {
  const {choices, toTimer} = useCleaningTimer(tuyaDeviceId);
  const {mutateAsync: create, isLoading} = useScheduleCreate({onError: tellNotCreated});
  const {to, back} = useMove<{deviceScheduleDaySelect: undefined}>();
  const submit = useOneAtATime(async (values: DeviceScheduleFormValues) => {
    await create(toTimer(values));
    Snack.info({message: 'Сценарий пылесоса успешно добавлен!', ...untilTouched});
    deviceScheduleModel.resetSchedule();
    back();
  });
  return (
    <DeviceScheduleForm
      {...choices}
      type="CREATE"
      isLoading={isLoading}
      onDaySelectPress={() => to('deviceScheduleDaySelect')}
      onSubmit={submit}
    />
  );
};

const tellNotCreated = say('Что-то пошло не так. Попробуйте добавить сценари снова.', untilTouched);

export const DeviceScheduleCreateScreen = tuyaScreen(DeviceScheduleCreateConnector);
