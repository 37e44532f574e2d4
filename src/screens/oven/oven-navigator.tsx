/*
 * Declares the oven's stack by tying each route to a screen and a header title. The connectors are
 * wrapped in `deviceScreen`, the home page in `controlPage` before that, and the recipes get their
 * whole row from `recipesRow`, which is told the home route.
 */
import {controlPage, deviceStack, recipesRow} from '@/screens/gated-stack';
import {deviceScreen} from '@/widgets/device-screen';
import {OvenConnector} from './oven-connector';
import {OvenDelayTimerConnector} from './oven-delay-timer-connector';
import {OvenProgramSelectConnector} from './oven-program-select-connector';
import {OvenProgramSettingsConnector} from './oven-program-settings-connector';
import type {OvenRoutes} from './routes';

/**
 * The connectors move by these keys, so a route is renamed here, in `OvenRoutes` and in their `to`
 * calls together.
 */
export const OvenNavigatorConnector = deviceStack<OvenRoutes>({
  ovenHome: {screen: deviceScreen(controlPage(OvenConnector)), header: 'Духовой шкаф'},
  ovenProgramSelect: {screen: deviceScreen(OvenProgramSelectConnector), header: 'Выбор программы'},
  ovenProgramSettings: {screen: deviceScreen(OvenProgramSettingsConnector), header: 'Настройка программы'},
  ovenDelayTimer: {screen: deviceScreen(OvenDelayTimerConnector), header: 'Отсрочка старта'},
  ovenRecipes: recipesRow<OvenRoutes>('ovenHome'),
});
