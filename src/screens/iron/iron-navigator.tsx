import {deviceStack} from '@/screens/gated-stack';
import {ComingSoon} from '@/shared/ui/stack';
import type {IronRoutes} from './routes';

export const IronNavigatorConnector = deviceStack<IronRoutes>({
  ironHome: {screen: ComingSoon, header: 'Утюг'},
});
