import {DevicesConfigProvider} from '@/entities/catalogue';
import {useRegisterDevice} from '@/entities/notifications';
import {RouteStack} from '@/shared/ui/stack';
import {NotificationPushHandler} from './notification-push-handler';
import {signedInRoutes} from './routes';

export const ProtectedNavigatorConnector = () => {
  useRegisterDevice();
  return (
    <DevicesConfigProvider>
      <RouteStack routes={signedInRoutes} />
      <NotificationPushHandler />
    </DevicesConfigProvider>
  );
};
