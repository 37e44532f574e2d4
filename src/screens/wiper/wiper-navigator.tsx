/*
 * Makes a device stack with a single route, whose screen is the robot's control page wrapped by
 * deviceScreen.
 */
import {deviceStack} from '@/screens/gated-stack';
import {deviceScreen} from '@/widgets/device-screen';
import type {WiperRoutes} from './routes';
import {WiperConnector} from './wiper-connector';

export const WiperNavigatorConnector = deviceStack<WiperRoutes>({
  wiperHome: {screen: deviceScreen(WiperConnector), header: 'Мойщик окон'},
});
