export {confirmPushOff} from './confirm-push-off';
export {createScheduledNotification} from './create-scheduled-notification';
export {shownNotifications} from './list-pages';
export {
  useDeletedIds,
  useDeleteNotifications,
  useGetNotifications,
  usePutNotifications,
} from './list-requests';
export {PushNotificationService, usePush} from './push-notification-service';
export {pushService} from './push-service';
export {
  $fcmToken,
  $needFirstRequestPermission,
  $notificationSettings,
  $pushEnabled,
  $pushSettings,
  disablePush,
  enablePush,
  type PushSettings,
  resetPushSettings,
  skipRequestPermissions,
  updateFcmToken,
  updateNotificationSettings,
} from './push-settings';
export {pushTarget, withoutFastTag} from './push-target';
export {useGetLastOnMainNotification, useGetNotificationsCheck} from './queries';
export {NOTIFICATIONS_LAST_ON_MAIN_QUERY_KEYS, NOTIFICATIONS_QUERY_KEYS} from './query-keys';
export type {LocalPush} from './remote-push';
export {
  NOTIFICATIONS_SETTINGS_QUERY_KEYS,
  useGetNotificationsSettings,
  usePutNotificationsSettings,
} from './settings-requests';
export {NotificationItem} from './ui/notification-item/notification-item';
export {usePushAvailable} from './use-push-available';
export {unregister, usePostNotificationsToken, useRegisterDevice} from './use-register-device';
