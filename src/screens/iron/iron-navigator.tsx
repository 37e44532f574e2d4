import {controlPage, deviceStack} from '@/screens/gated-stack';
import {deviceScreen} from '@/widgets/device-screen';
import {IronConnector} from './iron-connector';
import type {IronRoutes} from './routes';

export const IronNavigatorConnector = deviceStack<IronRoutes>({
  ironHome: {screen: deviceScreen(controlPage(IronConnector)), header: 'Утюг'},
});
