/*
 * Describes both directions of the line between browser and home: calls that get an answer, and
 * events that the home sends unasked. Both travel as JSON, so arguments and answers must survive
 * that. An object with an `error` key arrives as an Error, at whatever depth it lies.
 */
import type {AdapterState, Advertisement} from '../bluetooth/types';
import type {
  LocalNotification,
  NotificationEvent,
  RemoteMessage,
  ScheduledNotification,
} from '../notifications/types';
import type {Permission, PermissionStatus} from '../permissions/types';

/** What the home answers: the phone's radio and settings, as a browser cannot have them. */
export type HomeCalls = {
  /**
   * Answers are written plain here; `home.call` gives them as promises, which reject when the line
   * closes or no answer comes within 20 seconds.
   */
  adapterState(): AdapterState;
  startScan(): void;
  stopScan(): void;
  knownPeripherals(ids: string[]): Advertisement[];
  isConnected(id: string): boolean;
  connect(id: string): void;
  disconnect(id: string): void;
  services(id: string): string[];
  characteristics(id: string, service: string): string[];
  read(id: string, service: string, characteristic: string): string;
  write(id: string, service: string, characteristic: string, value: string): void;
  /**
   * `notified` and `monitorFailed` carry a transaction but no device or characteristic, so
   * listeners can tell monitors apart by it alone.
   */
  monitor(id: string, service: string, characteristic: string, transaction: string): void;
  cancelTransaction(transaction: string): void;

  /**
   * The answer has a key for each name asked: `notifications` alone gives a record with just that
   * key.
   */
  permissions<P extends Permission>(names: P[]): Record<P, PermissionStatus>;
  askPermissions<P extends Permission>(names: P[]): Record<P, PermissionStatus>;
  isLocationOn(): boolean;
  wifi(): {name: string; frequency: number};
  sendDatagram(from: number, text: string, address: string, to: number): void;
  openSettings(page: 'app' | 'wifi' | 'notifications'): void;

  remoteConfig(): Record<string, string | boolean>;
  screenView(params: Record<string, string | undefined>): void;
  pushToken(): string;
  deletePushToken(): void;
  scheduleNotification(scheduled: ScheduledNotification): void;
  scheduledNotifications(): ScheduledNotification[];
  cancelNotification(id: string): void;
  clearNotifications(): void;
  showNotification(notification: LocalNotification): void;
  /**
   * Null stands for none, as JSON cannot carry undefined.
   */
  firstMessage(): RemoteMessage | null;
  firstNotification(): LocalNotification | null;

  /**
   * Nothing here ties an operation to its values or answer: the caller has to check or convert the
   * unknown result.
   */
  tuya(module: string, operation: string, ...values: unknown[]): unknown;
};

/** What the home tells by itself. */
export type HomeEvents = {
  adapterStateChanged(state: AdapterState): void;
  advertised(advertisement: Advertisement): void;
  scanFailed(reason: string): void;
  disconnected(id: string): void;
  notified(transaction: string, value: string): void;
  monitorFailed(transaction: string, reason: string): void;
  locationChanged(isOn: boolean): void;
  linkOpened(link: string): void;
  smsReceived(text: string): void;
  messageReceived(message: RemoteMessage): void;
  messagePressed(message: RemoteMessage): void;
  notificationEvent(event: NotificationEvent, notification: LocalNotification): void;
  datagramReceived(port: number, text: string, from: string): void;
  tuyaEvent(name: string, event: unknown): void;
  /** The line to the home itself: laid, and gone. */
  reached(): void;
  /**
   * Told only when a line that had opened closes; a failed attempt to lay one says nothing.
   */
  lost(): void;
};
