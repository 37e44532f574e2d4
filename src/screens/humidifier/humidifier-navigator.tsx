import {deviceStack} from '@/screens/gated-stack';
import {ComingSoon} from '@/shared/ui/stack';
import type {HumidifierRoutes} from './routes';

export const HumidifierNavigatorConnector = deviceStack<HumidifierRoutes>({
  humidifierHome: {screen: ComingSoon, header: 'Увлажнитель'},
  humidifierSchedule: {screen: ComingSoon, header: 'Расписание уборки'},
  humidifierLight: {screen: ComingSoon, header: 'Подсветка'},
  humidifierProgramm: {screen: ComingSoon, header: 'Выбор программы'},
  humidifierStopTimer: {screen: ComingSoon, header: 'Таймер отключения'},
});
