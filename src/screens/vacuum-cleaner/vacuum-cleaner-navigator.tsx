import {deviceStack} from '@/screens/gated-stack';
import {ComingSoon} from '@/shared/ui/stack';
import type {VacuumCleanerRoutes} from './routes';

export const VacuumCleanerNavigatorConnector = deviceStack<VacuumCleanerRoutes>({
  vacuumCleanerHome: {screen: ComingSoon, header: 'Пылесос'},
  vacuumCleanerSchedule: {screen: ComingSoon, header: 'Расписание уборки'},
  vacuumCleanerSettings: {screen: ComingSoon, header: 'Настройки'},
});
