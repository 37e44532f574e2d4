import type {DeviceCategoryEnum, NotificationRecord} from '@/shared/api';
import type {ScreenView} from '@/shared/lib/analytics';
import type {DeviceConnectionRoutes} from './device-connection-routes';
import type {SettingsRoutes} from './settings-routes';
import type {Inside} from './stack-routes';

export type DeviceRouteParams = {
  deviceId: string;
  deviceModel: string;
  /** Its control page, when those that lie over that are to be left. */
  screen?: `${DeviceRoute}Home`;
};

/** The families of appliances that have pages of their own. */
export type DeviceRoute =
  | 'multiBaker'
  | 'kettle'
  | 'multiCooker'
  | 'scales'
  | 'iron'
  | 'coffeeMaker'
  | 'oven'
  | 'wiper'
  | 'kitchenScales'
  | 'vacuumCleaner'
  | 'airCleaner'
  | 'humidifier'
  | 'petSupplies';

/** The stack of the signed-in app. */
export type SignedInRoutes = Record<DeviceRoute, DeviceRouteParams> & {
  main: undefined;
  notifications: undefined;
  notificationDetails: {notification: NotificationRecord};
  settings: Inside<SettingsRoutes> | undefined;
  deviceConnection: Inside<DeviceConnectionRoutes> | undefined;
  deviceSettings: {deviceId: string; deviceType: DeviceCategoryEnum};
  deviceDisconnected: undefined;
};

export type WebViewRouteParams = {url?: string; title?: string; analytics?: ScreenView};

/** Lies over every stack, whether somebody has signed in or not. */
export type WebViewRoutes = {webView: WebViewRouteParams};

/** The routes that any screen may open by name. */
export type Routes = SignedInRoutes & WebViewRoutes;
