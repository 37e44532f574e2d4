import {useUnit} from 'effector-react';
import {useCallback, useEffect} from 'react';
import {useFeatureToggle} from '@/entities/remote-config';
import {apiErrorGuard, notificationsApi} from '@/shared/api';
import {mutationHook} from '@/shared/api/query';
import {thisSession} from '@/shared/lib/store';
import {foreground} from '@/shared/platform/foreground';
import {pushService} from './push-service';
import {$fcmToken, $pushSettings, updateFcmToken} from './push-settings';

export const usePostNotificationsToken = mutationHook({
  severalAtOnce: 'all',
  mutationFn: (pushToken: string) => notificationsApi.postV1NotificationsToken({pushToken}),
  meta: {isPressed: false},
});

const $isWanted = $pushSettings.map(({isNotificationEnabled}) => isNotificationEnabled);

/**
 * Tells the cloud where to send the user's notifications: at once, whenever the token may have changed, and each time
 * the app comes to the front. What fails is tried again then.
 */
export const useRegisterDevice = () => {
  const [isAvailable] = useFeatureToggle(['is_notifications_available_v2']);
  const [isWanted, knownToken] = useUnit([$isWanted, $fcmToken]);
  const {send: post} = usePostNotificationsToken({
    onSuccess: (_answer, token) => updateFcmToken(token),
    onError: apiErrorGuard(),
  });

  /** `force` registers a token that the cloud knows already. */
  const registerDevice = useCallback(
    async ({force = false} = {}) => {
      if (!isAvailable || !isWanted) return;
      const session = thisSession();
      const token = await pushService.getToken();
      if (!token || (token === knownToken && !force) || session.isOver()) return;
      post(token);
    },
    [isAvailable, isWanted, knownToken, post],
  );

  useEffect(() => {
    registerDevice();
    return foreground.onChange(isInFront => isInFront && registerDevice());
  }, [registerDevice]);

  return {registerDevice};
};

/**
 * Ends the notifications to this phone; the cloud is not told. Without a network the phone keeps its token, but whoever
 * signs in next registers it anew.
 */
export const unregister = async () => {
  await pushService.removeToken().catch(() => undefined);
  updateFcmToken(null);
};
