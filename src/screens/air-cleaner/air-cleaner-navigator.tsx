import {deviceStack} from '@/screens/gated-stack';
import {ComingSoon} from '@/shared/ui/stack';
import type {AirCleanerRoutes} from './routes';

export const AirCleanerNavigatorConnector = deviceStack<AirCleanerRoutes>({
  airCleanerHome: {screen: ComingSoon, header: 'Воздухоочиститель'},
  airCleanerStopTimer: {screen: ComingSoon, header: 'Таймер отключения'},
  airCleanerDelay: {screen: ComingSoon, header: 'Отсрочка старта'},
});
