export type Notifications = {
  /** Before anything is drawn: Android also starts the app for a notification alone, without a screen. */
  start(): void;

  token(): Promise<string>;
  deleteToken(): Promise<void>;

  /** Whether the messaging service may deliver to this phone, and the phone shows what comes on the channel. */
  isAuthorized(channelId: string): Promise<boolean>;
  /** The same, once the user has been asked. Only iOS asks here; Android has a permission for it. */
  authorize(channelId: string): Promise<boolean>;

  /** Android shows a notification only on a channel that exists. Making one again changes nothing. */
  createChannel(channel: NotificationChannel): Promise<void>;
  /** Shows it at its time, also when the app has ended. It takes the place of one with the same id. */
  schedule(notification: LocalNotification, trigger: NotificationTrigger, channelId: string): Promise<void>;
  /** Those that are still to come. */
  scheduled(): Promise<ScheduledNotification[]>;
  /** Withdraws a notification, shown or still to come. */
  cancel(id: string): Promise<void>;
  /** Withdraws all that the phone shows of this app, the cloud's messages too. */
  clearShown(): Promise<void>;
  /** Shows it at once. */
  show(notification: LocalNotification, look: NotificationLook, channelId: string): Promise<void>;

  /** Whether notifications arrive before anybody was asked: an iPhone lets none through. */
  areOnAtFirst: boolean;

  /** The message of the cloud whose press started the app. */
  firstMessage(): Promise<RemoteMessage | null>;
  /** The same of what the app itself had shown. */
  firstNotification(): Promise<LocalNotification | null>;
  /** The address of the message's picture. */
  pictureOf(message: RemoteMessage): string | undefined;
  /** The open app has to show the message itself. */
  onMessage(listener: (message: RemoteMessage) => void): () => void;
  /** The phone has shown the message while the app was hidden, and the user has pressed it. */
  onMessagePressed(listener: (message: RemoteMessage) => void): () => void;
  /** What the app itself shows has come up, or was pressed. */
  onNotification(listener: (event: NotificationEvent, notification: LocalNotification) => void): () => void;

  /** The number on the app's icon. */
  setBadge(count: number): Promise<void>;
  addToBadge(change: 1 | -1): Promise<void>;
};

export type NotificationEvent = 'delivered' | 'pressed';

/** What the cloud sends to the phone. */
export type RemoteMessage = {
  notification?: {
    title?: string;
    body?: string;
    android?: {imageUrl?: string};
    ios?: {badge?: string};
  };
  data?: NotificationData;
};

export type NotificationLook = {
  /** The address of a picture that can be had. */
  picture?: string;
  /** The number on the app's icon from then on. Only iOS takes it from here. */
  badgeCount: number;
};

export type NotificationChannel = {id: string; name: string};

/** Tells whoever hears of a notification what it is about. */
export type NotificationData = Record<string, string | number | object>;

export type LocalNotification = {
  id: string;
  title: string;
  subtitle?: string;
  body?: string;
  data?: NotificationData;
};

/** `timestamp`: ms since 1970. */
export type NotificationTrigger = {timestamp: number};

export type ScheduledNotification = {notification: LocalNotification; trigger: NotificationTrigger};
