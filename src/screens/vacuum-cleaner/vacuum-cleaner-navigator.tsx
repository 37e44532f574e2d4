/*
 * Builds the stack of the vacuum cleaner from its home, schedule and settings pages.
 */
import {VacuumCleanerSchedule} from '@/pages/vacuum-cleaner-schedule';
import {deviceStack} from '@/screens/gated-stack';
import {tuyaScreen} from '@/widgets/device-screen';
import type {VacuumCleanerRoutes} from './routes';
import {VacuumCleanerConnector} from './vacuum-cleaner-connector';
import {VacuumCleanerSettingsConnector} from './vacuum-cleaner-settings-connector';

/**
 * Home and settings go through tuyaScreen because their connectors take a tuyaDeviceId; the
 * schedule page is put in as it is.
 */
export const VacuumCleanerNavigatorConnector = deviceStack<VacuumCleanerRoutes>({
  vacuumCleanerHome: {screen: tuyaScreen(VacuumCleanerConnector), header: 'Пылесос'},
  vacuumCleanerSchedule: {screen: VacuumCleanerSchedule, header: 'Расписание уборки'},
  vacuumCleanerSettings: {screen: tuyaScreen(VacuumCleanerSettingsConnector), header: 'Настройки'},
});
