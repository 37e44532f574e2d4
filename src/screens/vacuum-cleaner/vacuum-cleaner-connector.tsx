/*
 * Binds the state of the vacuum to its home page. Readings flow from the hook into the page, and
 * presses go back as commands to start, pause, resume or stop; the settings button opens another
 * route instead.
 */
import {useVacuumCleaner} from '@/entities/vacuum-cleaner';
import {VacuumCleaner} from '@/pages/vacuum-cleaner';
import {useMove} from '@/shared/routes';
import {useApplianceNews} from '@/widgets/device-header';
import type {TuyaScreenProps} from '@/widgets/device-screen';
import type {VacuumCleanerRoutes} from './routes';

export const VacuumCleanerConnector = ({tuyaDeviceId, device}: TuyaScreenProps) => {
  const {isLoading, status, statusLabel = '', commands, ...told} = useVacuumCleaner({tuyaDeviceId});
  const {to} = useMove<VacuumCleanerRoutes>();
  // Passes the name and status on to the device header; either is an empty string while it is not
  // known.
  useApplianceNews({name: device?.name ?? '', status: statusLabel});
  return (
    <VacuumCleaner
      isLoading={isLoading}
      isActive={status !== 'READY'}
      state={status ?? 'READY'}
      batteryPercent={told.batteryPercentage}
      square={told.cleanArea}
      duration={told.cleanTime}
      onAutomaticCleanningPress={commands.start}
      onCleanningSettingsPress={() => to('vacuumCleanerSettings')}
      onPausePress={commands.pause}
      onResumePress={commands.resume}
      onTurnOffPress={commands.stop}
    />
  );
};
