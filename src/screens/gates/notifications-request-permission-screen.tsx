/*
 * Turns the answer about notifications into a local step and a settings request. Allowing leads
 * through the system's permission to accept or refuse, and denying hands refuse to confirmPushOff.
 */
import {
  confirmPushOff,
  enablePush,
  skipRequestPermissions,
  usePutNotificationsSettings,
} from '@/entities/notifications';
import {NotificationsRequestPermission} from '@/pages/notifications-request-permission';
import {apiErrorGuard} from '@/shared/api';
import {useTrackScreenView} from '@/shared/lib/analytics';
import {permissions} from '@/shared/platform/permissions';

/** The first question to a new user. Either answer opens the app. */
export const NotificationsRequestPermissionScreen = () => {
  useTrackScreenView({screenClass: 'auth', screen: 'notificationPermission'});
  const {send: saveWanted} = usePutNotificationsSettings({onError: apiErrorGuard()});
  // Whoever wants none is not told either that the cloud has not heard of it.
  const {send: saveUnwanted} = usePutNotificationsSettings({meta: {isPressed: false}});

  // The local step comes first and the request is not awaited, here and in refuse, so a slow or
  // failing cloud does not hold the user back.
  const accept = () => {
    enablePush();
    saveWanted({...everyKind, isNotificationEnabled: true});
  };
  const refuse = () => {
    skipRequestPermissions();
    saveUnwanted({...everyKind, isNotificationEnabled: false});
  };
  // A yes on the page is not enough: if the system does not grant the permission, this ends in
  // refuse, without the confirmation.
  const ask = async () => ((await isPermitted()) ? accept() : refuse());

  return (
    <NotificationsRequestPermission
      onNotificationAllow={ask}
      onNotificationDeny={() => confirmPushOff(refuse)}
    />
  );
};

/**
 * Sent with a refusal too: only isNotificationEnabled differs, and the separate kinds stay true.
 */
const everyKind = {
  isSystemNotificationEnabled: true,
  isMarketingNotificationEnabled: true,
  isDeviceNotificationEnabled: true,
};

/**
 * Asks the system only if the permission is not held yet. Any answer other than 'granted' counts
 * as no.
 */
const isPermitted = async () => {
  const held = await permissions.check(['notifications']);
  const {notifications} =
    held.notifications === 'granted' ? held : await permissions.request(['notifications']);
  return notifications === 'granted';
};
