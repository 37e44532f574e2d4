import {DevicesConfigProvider} from '@/entities/catalogue';
import {RouteStack} from '@/shared/ui/stack';
import {signedInRoutes} from './routes';

export const ProtectedNavigatorConnector = () => (
  <DevicesConfigProvider>
    <RouteStack routes={signedInRoutes} />
  </DevicesConfigProvider>
);
