import {type NotificationSettings, notificationsApi} from '@/shared/api';
import {mutationHook, queryHook, readAnew} from '@/shared/api/query';
import {updateNotificationSettings} from './push-settings';

export const NOTIFICATIONS_SETTINGS_QUERY_KEYS = {all: ['notifications-settings']};

const queryKey = NOTIFICATIONS_SETTINGS_QUERY_KEYS.all;

/** Keeps what the cloud answers as the phone's own settings. */
export const useGetNotificationsSettings = queryHook(() => ({
  queryKey,
  queryFn: () => notificationsApi.getV1NotificationsSettings(),
  fills: updateNotificationSettings,
  staleTime: 0,
  gcTime: 0,
}));

/** Sends the switches that changed, and reads them all again. */
export const usePutNotificationsSettings = mutationHook({
  severalAtOnce: 'all',
  mutationKey: queryKey,
  // In the order of the presses, so that the last one holds.
  scope: {id: 'notifications-settings'},
  mutationFn: (notificationSettingsOptional: Partial<NotificationSettings>) =>
    notificationsApi.putV1NotificationsSettings({notificationSettingsOptional}),
  // An answer from before the last change would turn it back.
  onMutate: (_settings, {client}) => client.cancelQueries({queryKey}),
  onSettled: (_answer, _error, _settings, _result, {client}) => {
    const isLast = client.isMutating({mutationKey: queryKey}) === 1;
    if (isLast) readAnew(client, [queryKey]);
  },
});
