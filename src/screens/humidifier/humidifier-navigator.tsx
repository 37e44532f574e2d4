/*
 * Lists the humidifier's screens for deviceStack, which adds the Bluetooth gate and the way out
 * for a device that is no longer listed. The home row must stay first, because deviceStack puts
 * the settings button on the first row. Connectors that need a tuyaDeviceId are wrapped in
 * tuyaScreen.
 */
import {HumidifierSchedule} from '@/pages/humidifier-schedule';
import {deviceStack} from '@/screens/gated-stack';
import {tuyaScreen} from '@/widgets/device-screen';
import {HumidifierConnector} from './humidifier-connector';
import {HumidifierLightScreen} from './humidifier-light-connector';
import {HumidifierProgrammConnector} from './humidifier-programm-connector';
import {HumidifierStopTimerConnector} from './humidifier-stop-timer-connector';
import type {HumidifierRoutes} from './routes';

export const HumidifierNavigatorConnector = deviceStack<HumidifierRoutes>({
  humidifierHome: {screen: tuyaScreen(HumidifierConnector), header: 'Увлажнитель'},
  humidifierSchedule: {screen: HumidifierSchedule, header: 'Расписание уборки'},
  humidifierLight: {screen: HumidifierLightScreen, header: 'Подсветка'},
  humidifierProgramm: {screen: tuyaScreen(HumidifierProgrammConnector), header: 'Выбор программы'},
  humidifierStopTimer: {screen: tuyaScreen(HumidifierStopTimerConnector), header: 'Таймер отключения'},
});
