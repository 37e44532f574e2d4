import {useUnit} from 'effector-react';
import {$needFirstRequestPermission} from '@/entities/notifications';
import {useFeatureToggle, useIsRemoteConfigKnown, useRemoteConfig} from '@/entities/remote-config';
import {useIsLoggedIn} from '@/entities/session';
import {useIsLocationOn} from '@/shared/lib/location';
import {versionComparator} from '@/shared/lib/versions';
import {deviceInfo} from '@/shared/platform/device';
import {location} from '@/shared/platform/location';
import {gateFor} from './gate';

/**
 * Null for the first moment of a start, while the phone looks for a kept session and, if there is one, says whether the
 * location is on. The other gates count as open until the service has answered: then they are settled.
 */
export const useGate = () => {
  const isAppAvailable = useIsAppAvailable();
  const needsUpdate = useNeedAppUpdate();
  const needsNotificationsPermission = useNeedRequestNotificationsPermission();
  const isLoggedIn = useIsLoggedIn();
  const isLocationOn = useIsLocationOn();
  const isConfigKnown = useIsRemoteConfigKnown();
  if (isLoggedIn === null || (isLoggedIn && isLocationOn === null)) return null;
  const needsLocation = location.findsDevices && !isLocationOn;
  return {
    appState: gateFor({isAppAvailable, needsUpdate, isLoggedIn, needsLocation, needsNotificationsPermission}),
    isSettled: isConfigKnown,
  };
};

const useIsAppAvailable = () => useFeatureToggle(['is_app_available'])[0];

const useNeedAppUpdate = () =>
  versionComparator(useRemoteConfig().minimum_supported_version, deviceInfo.appVersion);

const useNeedRequestNotificationsPermission = () => {
  const isUnanswered = useUnit($needFirstRequestPermission);
  const [areNotificationsOpen] = useFeatureToggle(['is_notifications_available_v2']);
  return areNotificationsOpen && isUnanswered;
};
