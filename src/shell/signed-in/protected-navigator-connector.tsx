/*
 * Draws the signed-in screens with the push handler beside them and, while mounted, keeps the
 * scheduled local notices in step with the appliances. One watcher cancels the notices of
 * appliances that are gone, the other moves notices to an appliance's new id. Both rely on a
 * notice having the appliance's id as its own.
 */
import {useEffect} from 'react';
import {DevicesConfigProvider} from '@/entities/catalogue';
import {DeviceModel} from '@/entities/device';
import {createScheduledNotification, pushService, useRegisterDevice} from '@/entities/notifications';
import {type ChangedIds, idAfter, idsChanged} from '@/shared/lib/appliance-ids';
import {noop} from '@/shared/lib/handlers';
import {RouteStack} from '@/shared/ui/stack';
import {NotificationPushHandler} from './notification-push-handler';
import {signedInRoutes} from './routes';

export const ProtectedNavigatorConnector = () => {
  useRegisterDevice();
  // What watch returns serves as the effect's cleanup, so the watching ends with the component.
  useEffect(() => DeviceModel.devicesGone.watch(withdrawNotices), []);
  useEffect(() => idsChanged.watch(ids => void renameNotices(ids).catch(noop)), []);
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

const renameNotices = async (ids: ChangedIds) => {
  for (const {notification, trigger} of await pushService.getScheduledLocalNotifications()) {
    const id = idAfter(ids, notification.id);
    // An unchanged id must be skipped: the cancelling below would take away the very notice that
    // had just been created under it.
    if (id === notification.id) continue;
    await createScheduledNotification(
      {...notification, id, data: {...notification.data, deviceId: id}},
      trigger,
    );
    // The old notice goes after the new one stands, so a failure in between leaves two notices
    // rather than none. A failure also ends the loop, and the notices not yet reached keep their
    // old ids.
    await pushService.cancelNotification(notification.id);
  }
};
