import type {Clock} from '../clock';

type Data = Record<string, string | number | object>;

type Notification = {id: string; title: string; body?: string; data?: Data};

type Scheduled = {notification: Notification; trigger: {timestamp: number}};

/** What the cloud sends to a phone. */
type Message = {
  notification?: {title?: string; body?: string; android?: {imageUrl: string}};
  data?: Data;
};

type Tell = (event: 'messageReceived' | 'messagePressed' | 'notificationEvent', ...values: unknown[]) => void;

/** The phone's notifications: what the app shows, now or later by the home's clock, and what the cloud sends. */
export const createNotifications = (clock: Clock, tell: Tell) => {
  let asked: (Scheduled & {due: number})[] = [];
  /** Shown by the phone itself, since the app was not open. */
  let messages: Message[] = [];
  /** What started the app. */
  let first: {message?: Message; notification?: Notification} = {};

  /** The browser's clock stays behind when the home's is pushed on. */
  const lag = () => clock.now() - Date.now();
  const isToCome = ({due}: {due: number}) => due > clock.now();
  const shown = () => asked.filter(one => !isToCome(one));
  const cancel = (id: string) => {
    asked = asked.filter(({notification}) => notification.id !== id);
  };
  const take = <Kind extends keyof typeof first>(kind: Kind) => {
    const taken = first[kind] ?? null;
    delete first[kind];
    return taken;
  };
  return {
    get scheduled() {
      return asked.filter(isToCome);
    },
    get shown() {
      return shown();
    },
    /** A message comes from the cloud. The open app shows it itself. */
    receive(message: Message, app: 'open' | 'hidden' = 'open') {
      if (app === 'open') tell('messageReceived', message);
      else messages.push(message);
    },
    /** The user presses a notification by its title. An app that has ended hears of it once it has started. */
    press(title: string, app: 'running' | 'ended' = 'running') {
      const message = messages.find(({notification}) => notification?.title === title);
      const notification = shown().find(one => one.notification.title === title)?.notification;
      if (!message && !notification) throw new Error(`The phone does not show "${title}"`);
      if (app === 'ended') first = message ? {message} : {notification};
      else if (message) tell('messagePressed', message);
      else tell('notificationEvent', 'pressed', notification);
    },
    calls: {
      scheduleNotification: (scheduled: Scheduled) => {
        cancel(scheduled.notification.id);
        asked.push({...scheduled, due: scheduled.trigger.timestamp + lag()});
      },
      scheduledNotifications: () =>
        asked
          .filter(isToCome)
          .map(({due, notification}) => ({notification, trigger: {timestamp: due - lag()}})),
      cancelNotification: cancel,
      clearNotifications: () => {
        messages = [];
        asked = asked.filter(isToCome);
      },
      showNotification: (notification: Notification) => {
        cancel(notification.id);
        asked.push({notification, trigger: {timestamp: Date.now()}, due: clock.now()});
        tell('notificationEvent', 'delivered', notification);
      },
      firstMessage: () => take('message'),
      firstNotification: () => take('notification'),
    },
  };
};
