export {confirmPushOff} from './confirm-push-off';
export {createScheduledNotification} from './create-scheduled-notification';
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
export {useGetLastOnMainNotification, useGetNotificationsCheck} from './queries';
export {NOTIFICATIONS_LAST_ON_MAIN_QUERY_KEYS, NOTIFICATIONS_QUERY_KEYS} from './query-keys';
export {
  NOTIFICATIONS_SETTINGS_QUERY_KEYS,
  useGetNotificationsSettings,
  usePutNotificationsSettings,
} from './settings-requests';
export {usePushAvailable} from './use-push-available';
export {unregister, usePostNotificationsToken, useRegisterDevice} from './use-register-device';
