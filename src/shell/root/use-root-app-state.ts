import {useUnit} from 'effector-react';
import {$needFirstRequestPermission} from '@/entities/notifications';
import {useRemoteConfig} from '@/entities/remote-config';
import {useIsLoggedIn} from '@/entities/session';
import {useIsLocationOn} from '@/shared/lib/location';
import {device} from '@/shared/platform/device';
import {getRootAppState, versionComparator} from './app-state';

/** Null for the first moment of a start, while the phone looks for a kept session. */
export const useRootAppState = () => {
  const config = useRemoteConfig();
  const isPushUnanswered = useUnit($needFirstRequestPermission);
  const isLoggedIn = useIsLoggedIn();
  const isLocationOn = useIsLocationOn();
  if (isLoggedIn === null) return null;
  return getRootAppState({
    isAppAvailable: config.is_app_available,
    needsUpdate: versionComparator(config.minimum_supported_version, device.appVersion),
    isLoggedIn,
    needsLocation: device.os === 'android' && !isLocationOn,
    needsNotificationsPermission: config.is_notifications_available_v2 && isPushUnanswered,
  });
};
