/*
 * Holds the air cleaner's two timer pages, which work by different means. The stop timer sends a
 * command to the cleaner itself, while the delayed start is created as a schedule entry that
 * switches it on at the chosen time. Both are wrapped in tuyaScreen, which gives them the device
 * id.
 */
import {useAirCleaner} from '@/entities/air-cleaner';
import {buildTimer, daySelectInitialValue, useScheduleCreate} from '@/entities/device-schedule';
import {AirCleanerDelayTimer} from '@/pages/air-cleaner-delay';
import {AirCleanerStopTimer} from '@/pages/air-cleaner-stop-timer';
import {useTrackScreenView} from '@/shared/lib/analytics';
import {Snack, say, untilTouched} from '@/shared/lib/snack';
import {useMove} from '@/shared/routes';
import {AwaitedPage, type TuyaScreenProps, tuyaScreen} from '@/widgets/device-screen';

const AirCleanerStopTimerConnector = ({tuyaDeviceId}: TuyaScreenProps) => {
  useTrackScreenView({screenClass: 'devices', screen: 'airCleanerStopTimer'});
  const {isRead, statusCountdownSet, commands} = useAirCleaner({tuyaDeviceId});
  const {back} = useMove();
  const submit = (choice: string) => {
    // The page closes right after the command is issued, without waiting for an answer.
    commands.setShedule(choice);
    back();
  };
  // Waits for the first reading, so that the form does not open with a default that has not been
  // read yet.
  if (!isRead) return <AwaitedPage />;
  return <AirCleanerStopTimer defaultTimerTime={statusCountdownSet} onSubmit={submit} />;
};

const AirCleanerDelayConnector = ({tuyaDeviceId}: TuyaScreenProps) => {
  useTrackScreenView({screenClass: 'devices', screen: 'airCleanerStartTimer'});
  const {utils} = useAirCleaner({tuyaDeviceId});
  const {send, isLoading} = useScheduleCreate({onSuccess: tellAdded, onError: tellFailure});
  const {back} = useMove();
  const submit = (time: Date) => {
    const dps = utils.mapScheduleFormToDPPayload({switch: true});
    if (!dps) return tellFailure(); // such a timer would switch nothing on
    // `back` is handed to send instead of being called here, so the page stays open while the
    // request is under way.
    send(buildTimer({deviceId: tuyaDeviceId, time, loops: daySelectInitialValue, dps}), back);
  };
  return <AirCleanerDelayTimer isLoading={isLoading} onSubmit={submit} />;
};

const tellAdded = () => Snack.info({message: 'Отсрочка старта успешно добавлена!', ...untilTouched});
const tellFailure = say('Что-то пошло не так. Попробуйте добавить снова.', untilTouched);

/**
 * The wrapping runs when the module loads, so these two lines must stay below the connectors.
 */
export const AirCleanerStopTimerScreen = tuyaScreen(AirCleanerStopTimerConnector);
export const AirCleanerDelayScreen = tuyaScreen(AirCleanerDelayConnector);
