export type Notifications = {
  token(): Promise<string>;
  deleteToken(): Promise<void>;

  /** Whether the messaging service may deliver to this phone. */
  isAuthorized(): Promise<boolean>;
  /** The same, once the user has been asked. Only iOS asks here; Android has a permission for it. */
  authorize(): Promise<boolean>;

  /** Android shows a notification only on a channel that exists. Making one again changes nothing. */
  createChannel(channel: NotificationChannel): Promise<void>;
  /** Shows it at its time, also when the app has ended. It takes the place of one with the same id. */
  schedule(notification: LocalNotification, trigger: NotificationTrigger, channelId: string): Promise<void>;
  /** Those that are still to come. */
  scheduled(): Promise<ScheduledNotification[]>;
  /** Withdraws a notification, shown or still to come. */
  cancel(id: string): Promise<void>;
  setBadge(count: number): Promise<void>;
};

export type NotificationChannel = {id: string; name: string};

/** `data` tells whoever hears of the notification what it is about. */
export type LocalNotification = {
  id: string;
  title: string;
  subtitle?: string;
  body?: string;
  data?: Record<string, string | number>;
};

/** `timestamp`: ms since 1970. */
export type NotificationTrigger = {timestamp: number};

export type ScheduledNotification = {notification: LocalNotification; trigger: NotificationTrigger};
