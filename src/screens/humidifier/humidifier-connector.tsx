/*
 * Joins a humidifier's state and commands to its control page. useHumidifier supplies both: the
 * state is spread into the page and the handlers call the commands, while the status and faults go
 * to useApplianceNews.
 */
import {humidifierFaults, useHumidifier} from '@/entities/humidifier';
import {Humidifier} from '@/pages/humidifier';
import {useMove} from '@/shared/routes';
import {useApplianceNews} from '@/widgets/device-header';
import type {TuyaScreenProps} from '@/widgets/device-screen';
import type {HumidifierRoutes} from './routes';

export const HumidifierConnector = ({tuyaDeviceId}: TuyaScreenProps) => {
  // These three are taken out so that the spread below does not pass them to the page.
  const {commands, statusLabel, stateFault, ...humidifier} = useHumidifier({tuyaDeviceId});
  const {to} = useMove<HumidifierRoutes>();
  useApplianceNews({name: 'Увлажнитель', status: statusLabel, fault: stateFault, faults: humidifierFaults});
  // The page is disabled only when loading has ended without a state. Handlers turn numbers into
  // the strings that are sent: volume 50 goes as '50' and level 2 as 'level_2'.
  return (
    <Humidifier
      {...humidifier}
      disabled={!humidifier.state && !humidifier.isLoading}
      onStartPress={commands.start}
      onStopPress={commands.stop}
      onChangeHumidity={commands.humset}
      onChangeSprayVolume={volume => commands.sprayvolume(String(volume))}
      onChangeSprayLevel={level => commands.level(`level_${level}`)}
      onChangeOption={(option, isOn) => commands[option](isOn)}
      onSchedulePress={() => to('humidifierStopTimer')}
      onHumidifierLightPress={() => to('humidifierLight')}
      onHumidifierProgrammPress={() => to('humidifierProgramm')}
    />
  );
};
