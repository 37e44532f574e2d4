import {MainScreen} from '@/screens/main';
import type {DeviceRoute, DeviceRouteParams, SignedInRoutes} from '@/shared/routes';
import {ComingSoon, lazyScreen, type RouteTable} from '@/shared/ui/stack';
import {StubTemplate} from '@/shared/ui/templates';

/** The pages of each family of appliances. They load when first opened. */
const devices: RouteTable<Record<DeviceRoute, DeviceRouteParams>> = {
  multiBaker: {screen: ComingSoon},
  kettle: {screen: lazyScreen('KettleNavigatorConnector', () => import('@/screens/kettle')), header: false},
  multiCooker: {screen: ComingSoon},
  scales: {screen: ComingSoon},
  iron: {screen: ComingSoon},
  coffeeMaker: {
    screen: lazyScreen('CoffeeMakerNavigatorConnector', () => import('@/screens/coffee-maker')),
    header: false,
  },
  oven: {screen: ComingSoon},
  wiper: {screen: ComingSoon},
  kitchenScales: {screen: ComingSoon},
  vacuumCleaner: {screen: ComingSoon},
  airCleaner: {screen: ComingSoon},
  humidifier: {screen: ComingSoon},
  petSupplies: {screen: ComingSoon},
};

export const signedInRoutes: RouteTable<SignedInRoutes> = {
  main: {screen: MainScreen, header: false},
  ...devices,
  notifications: {screen: ComingSoon, header: 'Уведомления', headerBackground: 'additional'},
  notificationDetails: {screen: ComingSoon, header: 'Уведомление', headerBackground: 'additional'},
  settings: {
    screen: lazyScreen('SettingsNavigatorConnector', () => import('@/screens/settings')),
    header: false,
  },
  deviceConnection: {screen: ComingSoon},
  deviceSettings: {screen: ComingSoon},
  deviceDisconnected: {screen: () => <StubTemplate title="Устройство отвязалось" />},
};
