/*
 * Joins the notification settings kept in a store with the state of push on this phone. The main
 * switch follows push, the switches of the single kinds follow the store, and switching off asks
 * for confirmation in both cases.
 */
import {useUnit} from 'effector-react';
import {
  $notificationSettings,
  confirmPushOff,
  pushService,
  updateNotificationSettings,
  useGetNotificationsSettings,
  usePushAvailable,
  usePutNotificationsSettings,
} from '@/entities/notifications';
import {NotificationsSettings} from '@/pages/notifications-settings';
import {apiErrorGuard, type NotificationSettings} from '@/shared/api';
import {alert} from '@/shared/platform/alert';

export const NotificationsSettingsScreen = () => {
  // Taking the main flag out leaves just the single kinds, so switchKind cannot be given the main
  // flag by its type.
  const {isNotificationEnabled: _isWanted, ...kinds} = useUnit($notificationSettings);
  const push = usePushAvailable({onFailEnabledPush: explainPermission});
  const {send: save} = usePutNotificationsSettings({onError: apiErrorGuard()});
  useGetNotificationsSettings({onError: apiErrorGuard()});

  // The store is updated before the request goes out, so the switches need not wait for the
  // server.
  const change = (settings: Partial<NotificationSettings>) => {
    updateNotificationSettings(settings);
    save(settings);
  };
  const switchAll = (isOn: boolean) => {
    if (!isOn) return confirmPushOff(() => change({isNotificationEnabled: false}), push.onCancelDisablePush);
    // Switching on goes through push, whose failure opens explainPermission.
    push.changeNotificationEnabled(true);
    save({isNotificationEnabled: true});
  };
  // The first call fixes the kind, the second is the handler of the page:
  // switchKind('isDeviceNotificationEnabled')(true) changes {isDeviceNotificationEnabled: true} at
  // once, while false waits for the confirmation.
  const switchKind = (kind: keyof typeof kinds) => (isOn: boolean) =>
    isOn ? change({[kind]: true}) : confirmPushOff(() => change({[kind]: false}));

  return (
    <NotificationsSettings
      {...kinds}
      isNotificationsEnabled={push.enabled}
      isNotificationsLoading={push.isLoading}
      onSwitchNotifications={switchAll}
      onSwitchSystemNotifications={switchKind('isSystemNotificationEnabled')}
      onSwitchMarketingNotifications={switchKind('isMarketingNotificationEnabled')}
      onSwitchDeviceNotifications={switchKind('isDeviceNotificationEnabled')}
    />
  );
};

const explainPermission = () =>
  alert(
    'Разрешите уведомления',
    'Чтобы получать уведомления перейдите в настройки и разрешите приложению отправлять их',
    [
      {text: 'Отмена', style: 'cancel'},
      {text: 'Настройки', onPress: pushService.openSettings},
    ],
  );
