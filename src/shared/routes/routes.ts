import type {ScreenView} from '@/shared/lib/analytics';

/** "CREATE" while signing up, "RECOVER" while recovering a password. */
export type AccountFlowType = 'CREATE' | 'RECOVER';

export type DeviceRouteParams = {deviceId: string; deviceModel: string};

/** A screen inside the route's own stack. */
type Nested = {screen: string; params?: object} | undefined;

/** The routes that any screen may open by name. What only one area opens stands beside that area's screens. */
export type Routes = {
  webView: {url?: string; title?: string; analytics?: ScreenView};

  login: undefined;
  recovery: undefined;
  signUp: undefined;
  confirmation: {type: AccountFlowType};
  accountPasswordCreate: {type: AccountFlowType};
  recoverySuccess: undefined;
  accountNotFound: undefined;
  accountAlreadyExists: undefined;
  captcha: undefined;
  accountPersonalCreate: undefined;

  main: undefined;
  multiBaker: DeviceRouteParams;
  kettle: DeviceRouteParams;
  multiCooker: DeviceRouteParams;
  scales: DeviceRouteParams;
  iron: DeviceRouteParams;
  coffeeMaker: DeviceRouteParams;
  oven: DeviceRouteParams;
  wiper: DeviceRouteParams;
  kitchenScales: DeviceRouteParams;
  vacuumCleaner: DeviceRouteParams;
  airCleaner: DeviceRouteParams;
  humidifier: DeviceRouteParams;
  petSupplies: DeviceRouteParams;
  notifications: undefined;
  notificationDetails: {notification: object};
  settings: Nested;
  deviceConnection: Nested;
  deviceSettings: {deviceId: string; deviceType: string};
  deviceDisconnected: undefined;
};
