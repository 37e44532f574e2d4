/*
 * Lets the user pick when the humidifier switches off, starting from its current countdown_set.
 * The choice is sent and the screen is left at once, without waiting for the outcome.
 */
import {useHumidifier} from '@/entities/humidifier';
import {HumidifierStopTimer} from '@/pages/humidifier-stop-timer';
import {useTrackScreenView} from '@/shared/lib/analytics';
import {useMove} from '@/shared/routes';
import type {TuyaScreenProps} from '@/widgets/device-screen';

export const HumidifierStopTimerConnector = ({tuyaDeviceId}: TuyaScreenProps) => {
  useTrackScreenView({screenClass: 'devices', screen: 'humidifierStopTimer'});
  const {countdown_set, commands} = useHumidifier({tuyaDeviceId});
  const {back} = useMove();
  const submit = (choice: string) => {
    commands.setShedule(choice);
    back();
  };
  return <HumidifierStopTimer defaultTimerTime={countdown_set} onSubmit={submit} />;
};
