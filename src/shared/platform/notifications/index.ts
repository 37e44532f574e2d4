import {
  AuthorizationStatus,
  deleteToken,
  getInitialNotification,
  getMessaging,
  getToken,
  hasPermission,
  onMessage,
  onNotificationOpenedApp,
  requestPermission,
  setBackgroundMessageHandler,
} from '@react-native-firebase/messaging';
import local, {
  AndroidImportance,
  AndroidStyle,
  type Event,
  EventType,
  TriggerType,
} from 'react-native-notify-kit';
import {deviceInfo} from '../device';
import {foreground} from '../foreground';
import {inHtml, outOfHtml} from './html';
import type {
  LocalNotification,
  NotificationEvent,
  NotificationLook,
  Notifications,
  ScheduledNotification,
} from './types';

export type * from './types';

const isIphone = deviceInfo.os === 'ios';

const same = (notification: LocalNotification) => notification;

const [toLibrary, fromLibrary] = isIphone ? [same, same] : [inHtml, outOfHtml];

const authorized: number[] = [AuthorizationStatus.AUTHORIZED, AuthorizationStatus.PROVISIONAL];

const events = new Map<EventType, NotificationEvent>([
  [EventType.DELIVERED, 'delivered'],
  [EventType.PRESS, 'pressed'],
]);

type Listener = Parameters<Notifications['onNotification']>[0];

const listeners = new Set<Listener>();

const tell = ({type, detail}: Event) => {
  const event = events.get(type);
  const {notification} = detail;
  if (!event || !notification) return;
  for (const listener of listeners) listener(event, fromLibrary(notification as LocalNotification));
};

const lookOf = ({body = ''}: LocalNotification, channelId: string, picture?: string) => ({
  channelId,
  importance: AndroidImportance.HIGH,
  smallIcon: 'ic_small_icon',
  pressAction: {id: 'default'},
  ...(picture
    ? {largeIcon: picture, style: {type: AndroidStyle.BIGPICTURE as const, picture}}
    : {style: {type: AndroidStyle.BIGTEXT as const, text: body}}),
});

const iphonePicture = (options: unknown) => {
  const {image} = Object(options);
  return typeof image === 'string' ? image : undefined;
};

/** Android can also switch off a single channel. */
const isAuthorized = async (channelId: string) =>
  authorized.includes(await hasPermission(getMessaging())) && !(await local.isChannelBlocked(channelId));

export const notifications: Notifications = {
  start: () => {
    local.onForegroundEvent(tell);
    local.onBackgroundEvent(async event => tell(event));
    setBackgroundMessageHandler(getMessaging(), async () => undefined); // the phone shows the message itself
  },
  token: () => getToken(getMessaging()),
  deleteToken: () => deleteToken(getMessaging()),
  isAuthorized,
  // On Android the request itself says yes to everything.
  authorize: channelId => requestPermission(getMessaging()).then(() => isAuthorized(channelId)),
  createChannel: async channel => {
    const settings = {sound: 'default', lights: true, vibration: true, importance: AndroidImportance.HIGH};
    await local.createChannel({...channel, ...settings});
  },
  schedule: async (plain, trigger, channelId) => {
    const notification = toLibrary(plain);
    await local.createTriggerNotification(
      {...notification, android: lookOf(notification, channelId)},
      {type: TriggerType.TIMESTAMP, ...trigger},
    );
  },
  // Whatever this app schedules has an id, a title and a time.
  scheduled: async () => {
    const all = (await local.getTriggerNotifications()) as ScheduledNotification[];
    return all.map(({notification, trigger}) => ({notification: fromLibrary(notification), trigger}));
  },
  cancel: id => local.cancelNotification(id),
  clearShown: () => local.cancelDisplayedNotifications(),
  show: async (plain, {picture, badgeCount}: NotificationLook, channelId) => {
    const notification = toLibrary(plain);
    await local.displayNotification({
      ...notification,
      android: lookOf(notification, channelId, picture),
      ios: {attachments: picture ? [{url: picture}] : [], badgeCount},
    });
  },
  areOnAtFirst: !isIphone,
  firstMessage: () => getInitialNotification(getMessaging()),
  firstNotification: async () => {
    const first = await local.getInitialNotification();
    // Android keeps the last press until somebody asks: an app that begins anew would follow an old one once more.
    foreground.onChange(isInFront => !isInFront && local.getInitialNotification().catch(() => null));
    return first && fromLibrary(first.notification as LocalNotification);
  },
  onMessage: listener => onMessage(getMessaging(), listener),
  onMessagePressed: listener => onNotificationOpenedApp(getMessaging(), listener),
  pictureOf: ({notification, data}) =>
    isIphone ? iphonePicture(data?.fcm_options) : notification?.android?.imageUrl,
  onNotification: listener => {
    listeners.add(listener);
    return () => void listeners.delete(listener);
  },
  setBadge: count => local.setBadgeCount(count),
  addToBadge: change => (change > 0 ? local.incrementBadgeCount() : local.decrementBadgeCount()),
};
