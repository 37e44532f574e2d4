import {controlPage, deviceStack} from '@/screens/gated-stack';
import {deviceScreen} from '@/widgets/device-screen';
import {IronConnector} from './iron-connector';
import type {IronRoutes} from './routes';

// In its safe mode the iron goes off when the connection breaks.
const IronPage = controlPage(IronConnector, {isKeptAway: true});

export const IronNavigatorConnector = deviceStack<IronRoutes>({
  ironHome: {screen: deviceScreen(IronPage), header: 'Утюг'},
});
