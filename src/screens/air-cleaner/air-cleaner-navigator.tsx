/*
 * Declares the air cleaner's stack with its headers. The home connector is wrapped in tuyaScreen
 * here; the two timer screens come from ./timers already wrapped, so they go in as they are.
 */
import {deviceStack} from '@/screens/gated-stack';
import {tuyaScreen} from '@/widgets/device-screen';
import {AirCleanerConnector} from './air-cleaner-connector';
import type {AirCleanerRoutes} from './routes';
import {AirCleanerDelayScreen, AirCleanerStopTimerScreen} from './timers';

export const AirCleanerNavigatorConnector = deviceStack<AirCleanerRoutes>({
  airCleanerHome: {screen: tuyaScreen(AirCleanerConnector), header: 'Воздухоочиститель'},
  airCleanerStopTimer: {screen: AirCleanerStopTimerScreen, header: 'Таймер отключения'},
  airCleanerDelay: {screen: AirCleanerDelayScreen, header: 'Отсрочка старта'},
});
