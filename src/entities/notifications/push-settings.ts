import {createEvent} from 'effector';
import type {NotificationSettings} from '@/shared/api';
import {blank, flag, orElse, record, type Shaped, text} from '@/shared/lib/shape';
import {createRecordStore} from '@/shared/lib/store';
import {notifications} from '@/shared/platform/notifications';

const pushSettings = record({
  /** The push token under which the cloud last registered this phone. */
  fcmToken: orElse(text, null),
  /** Nobody has yet said on this phone whether notifications are wanted. */
  needFirstRequestPermission: orElse(flag, true),
  isNotificationEnabled: orElse(flag, notifications.areOnAtFirst),
  isSystemNotificationEnabled: orElse(flag, true),
  isMarketingNotificationEnabled: orElse(flag, true),
  isDeviceNotificationEnabled: orElse(flag, true),
});

export type PushSettings = Shaped<typeof pushSettings>;

const initial = blank(pushSettings);

/** They belong to the phone: signing out keeps them. */
export const {$store: $pushSettings, update: updateNotificationSettings} = createRecordStore(initial, {
  persist: 'pushSettings',
  shape: pushSettings,
  // Signing out in one tab takes the token away: another one, still signed in, would register a new one.
  shared: (theirs, {fcmToken}) => ({...theirs, fcmToken}),
});

export const updateFcmToken = createEvent<string | null>();
export const enablePush = createEvent();
export const disablePush = createEvent();
export const skipRequestPermissions = createEvent();
/** For callers of their own: the app keeps the settings. */
export const resetPushSettings = createEvent();

$pushSettings
  .on(updateFcmToken, (settings, fcmToken) => ({...settings, fcmToken}))
  .on(enablePush, answered(true))
  .on(skipRequestPermissions, answered(false))
  .on(disablePush, settings => ({...settings, isNotificationEnabled: false}))
  .on(resetPushSettings, ({isNotificationEnabled, needFirstRequestPermission}) => ({
    ...initial,
    isNotificationEnabled,
    needFirstRequestPermission,
  }));

export const $fcmToken = $pushSettings.map(({fcmToken}) => fcmToken);

export const $needFirstRequestPermission = $pushSettings.map(
  ({needFirstRequestPermission}) => needFirstRequestPermission,
);

/** Switched on, and the cloud knows where to send them. The phone may forbid them all the same. */
export const $pushEnabled = $pushSettings.map(
  ({isNotificationEnabled, fcmToken}) => isNotificationEnabled && Boolean(fcmToken),
);

export const $notificationSettings = $pushSettings.map(
  ({fcmToken: _token, needFirstRequestPermission: _need, ...switches}): NotificationSettings => switches,
);

function answered(isNotificationEnabled: boolean) {
  return (settings: PushSettings) => ({
    ...settings,
    isNotificationEnabled,
    needFirstRequestPermission: false,
  });
}
