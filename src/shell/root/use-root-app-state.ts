import {useRemoteConfig} from '@/entities/remote-config';
import {useIsLoggedIn} from '@/entities/session';
import {useIsLocationOn} from '@/shared/lib/location';
import {device} from '@/shared/platform/device';
import {getRootAppState, versionComparator} from './app-state';

/** Null for the first moment of a start, while the phone looks for a kept session. */
export const useRootAppState = () => {
  const {is_app_available, minimum_supported_version} = useRemoteConfig();
  const isLoggedIn = useIsLoggedIn();
  const isLocationOn = useIsLocationOn();
  if (isLoggedIn === null) return null;
  return getRootAppState({
    isAppAvailable: is_app_available,
    needsUpdate: versionComparator(minimum_supported_version, device.appVersion),
    isLoggedIn,
    needsLocation: device.os === 'android' && !isLocationOn,
    needsNotificationsPermission: false,
  });
};
