/*
 * Gives the app's blocking pages what they need from the platform. The maintenance page is passed
 * on as it is, the update page opens the store, and the location page reports its view.
 */
import {AppMaintenance} from '@/pages/app-maintenance';
import {AppUpdate} from '@/pages/app-update';
import {LocationToggleOn} from '@/pages/location-toggle-on';
import {useTrackScreenView} from '@/shared/lib/analytics';
import {noop} from '@/shared/lib/handlers';
import {openLink} from '@/shared/lib/links';
import {deviceInfo} from '@/shared/platform/device';

export const AppMaintenanceScreen = AppMaintenance;

/**
 * The store page is read at the press, not when the screen renders.
 */
export const AppUpdateScreen = () => (
  <AppUpdate onUpdatePress={() => openLink({link: deviceInfo.storePage})} />
);

/** Goes by itself when the location is switched on in the phone's settings. */
export const NotificationLocationScreen = () => {
  useTrackScreenView({screenClass: 'addDevice', screen: 'switchLocation'});
  return <LocationToggleOn onLocationToggle={noop} />;
};
