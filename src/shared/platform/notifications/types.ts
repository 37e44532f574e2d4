export type PushMessage = {
  id?: string;
  title?: string;
  body?: string;
  /** Texts from outside: check before use. */
  data: Record<string, string>;
};

export type Channel = {id: string; name: string};

export type LocalNotification = {
  id?: string;
  channelId: string;
  title: string;
  body?: string;
  /** A picture's address, or the text that unfolds. */
  picture?: string;
  longText?: string;
  data?: Record<string, string>;
};

export type Press = {notificationId?: string; data: Record<string, string>};

export type Notifications = {
  token(): Promise<string>;
  deleteToken(): Promise<void>;

  /** Whether the messaging service may deliver to this phone. */
  isAuthorized(): Promise<boolean>;
  /** The same, once the user has been asked. Only iOS asks here; Android has a permission for it. */
  authorize(): Promise<boolean>;

  /** The push that opened the app, if one did. */
  firstMessage(): Promise<PushMessage | null>;
  onMessage(listener: (message: PushMessage) => void): () => void;
  onMessageOpened(listener: (message: PushMessage) => void): () => void;

  createChannel(channel: Channel): Promise<void>;
  show(notification: LocalNotification): Promise<string>;
  schedule(notification: LocalNotification, at: Date): Promise<string>;
  scheduled(): Promise<string[]>;
  cancel(id: string): Promise<void>;
  setBadge(count: number): Promise<void>;
  onPress(listener: (press: Press) => void): () => void;
};

/** What both halves offer so far. */
export type Bound = Pick<
  Notifications,
  'token' | 'deleteToken' | 'isAuthorized' | 'authorize' | 'scheduled' | 'cancel' | 'setBadge'
>;
