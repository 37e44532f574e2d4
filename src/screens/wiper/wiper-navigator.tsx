import {deviceStack} from '@/screens/gated-stack';
import {ComingSoon} from '@/shared/ui/stack';
import type {WiperRoutes} from './routes';

export const WiperNavigatorConnector = deviceStack<WiperRoutes>({
  wiperHome: {screen: ComingSoon, header: 'Мойщик окон'},
});
