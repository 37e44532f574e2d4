import {type NotificationData, notifications, type RemoteMessage} from '@/shared/platform/notifications';
import {isPictureThere} from '@/shared/platform/picture';
import {pushChannel} from './push-channel';

/** A notification, whoever has shown it. */
export type LocalPush = {id: string; title?: string; body?: string; data?: NotificationData};

/** Begins anew with each start, above all that came before: what yesterday's start has shown may still be there. */
let lastId = Date.now();

const getUuid = () => String(++lastId);

export const mapRemotePushToLocalPush = ({
  notification,
  data,
}: RemoteMessage): LocalPush & {title: string} => ({
  id: getUuid(),
  title: notification?.title ?? '',
  body: notification?.body ?? '',
  data,
});

/** While the app is open the phone leaves the showing to it. A message without a text has nothing to show. */
export const showRemotePush = async (message: RemoteMessage) => {
  if (!message.notification) return;
  const push = mapRemotePushToLocalPush(message);
  const picture = notifications.pictureOf(message);
  const look = {
    picture: picture && (await isPictureThere(picture)) ? picture : undefined,
    badgeCount: Number(message.notification.ios?.badge) || 0,
  };
  await notifications.show(push, look, pushChannel.id);
};
