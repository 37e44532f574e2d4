import {useIsMutating} from '@tanstack/react-query';
import {apiErrorGuard, type NotificationSettings, notificationsApi} from '@/shared/api';
import {mutationHook, queryHook} from '@/shared/lib/query';
import {updateNotificationSettings} from './push-settings';

export const NOTIFICATIONS_SETTINGS_QUERY_KEYS = {all: ['notifications-settings']};

const queryKey = NOTIFICATIONS_SETTINGS_QUERY_KEYS.all;

/** Keeps what the cloud answers as the phone's own settings. */
export const useGetNotificationsSettings = queryHook(() => ({
  queryKey,
  queryFn: () => notificationsApi.getV1NotificationsSettings(),
  fills: settings => updateNotificationSettings(readSwitches(settings)),
  staleTime: 0,
  gcTime: 0,
}));

/** Sends the switches that changed. */
export const usePutNotificationsSettings = mutationHook({
  mutationKey: queryKey,
  // In the order of the presses, so that the last one holds.
  scope: {id: 'notifications-settings'},
  // An answer from before the change would turn it back.
  onMutate: (_settings, {client}) => client.cancelQueries({queryKey}),
  mutationFn: (notificationSettingsOptional: Partial<NotificationSettings>) =>
    notificationsApi.putV1NotificationsSettings({notificationSettingsOptional}),
});

/** Reads the cloud's settings when a screen opens, and again when no change to them is under way any more. */
export const useSyncNotificationsSettings = () => {
  const isChanging = useIsMutating({mutationKey: queryKey}) > 0;
  useGetNotificationsSettings({enabled: !isChanging, onError: apiErrorGuard()});
};

const switches = [
  'isNotificationEnabled',
  'isSystemNotificationEnabled',
  'isMarketingNotificationEnabled',
  'isDeviceNotificationEnabled',
] as const;

const readSwitches = (settings: Partial<NotificationSettings>): Partial<NotificationSettings> =>
  Object.fromEntries(
    switches.filter(name => typeof settings?.[name] === 'boolean').map(name => [name, settings[name]]),
  );
