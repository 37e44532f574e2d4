import {useEffect} from 'react';
import {DevicesConfigProvider} from '@/entities/catalogue';
import {DeviceModel} from '@/entities/device';
import {pushService, useRegisterDevice} from '@/entities/notifications';
import {noop} from '@/shared/lib/handlers';
import {RouteStack} from '@/shared/ui/stack';
import {NotificationPushHandler} from './notification-push-handler';
import {signedInRoutes} from './routes';

export const ProtectedNavigatorConnector = () => {
  useRegisterDevice();
  useEffect(() => DeviceModel.devicesGone.watch(withdrawNotices), []);
  return (
    <DevicesConfigProvider>
      <RouteStack routes={signedInRoutes} />
      <NotificationPushHandler />
    </DevicesConfigProvider>
  );
};

/** What an appliance has yet to tell, as that the food is ready, bears its id. */
const withdrawNotices = (ids: string[]) => {
  for (const id of ids) pushService.cancelNotification(id).catch(noop);
};
