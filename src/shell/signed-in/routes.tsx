import {MainScreen} from '@/screens/main';
import {lazyScreen} from '@/shared/lib/lazy-screen';
import type {RouteTable} from '@/shared/ui/stack';
import {StubTemplate} from '@/shared/ui/templates';

const SettingsNavigatorConnector = lazyScreen(
  'SettingsNavigatorConnector',
  () => import('@/screens/settings'),
);

const KettleNavigatorConnector = lazyScreen('KettleNavigatorConnector', () => import('@/screens/kettle'));
const CoffeeMakerNavigatorConnector = lazyScreen(
  'CoffeeMakerNavigatorConnector',
  () => import('@/screens/coffee-maker'),
);

/** The signed-in screens. A family's screens load when first opened. */
export const signedInRoutes: RouteTable = {
  main: {screen: MainScreen, header: false},
  multiBaker: {screen: StubTemplate},
  kettle: {screen: KettleNavigatorConnector, header: false},
  multiCooker: {screen: StubTemplate},
  scales: {screen: StubTemplate},
  iron: {screen: StubTemplate},
  coffeeMaker: {screen: CoffeeMakerNavigatorConnector, header: false},
  oven: {screen: StubTemplate},
  wiper: {screen: StubTemplate},
  notifications: {screen: StubTemplate, header: 'Уведомления', headerBackground: 'additional'},
  notificationDetails: {screen: StubTemplate, header: 'Уведомление', headerBackground: 'additional'},
  settings: {screen: SettingsNavigatorConnector, header: false},
  deviceConnection: {screen: StubTemplate},
  deviceSettings: {screen: StubTemplate},
  deviceDisconnected: {screen: () => <StubTemplate title="Устройство отвязалось" />},
  kitchenScales: {screen: StubTemplate},
  vacuumCleaner: {screen: StubTemplate},
  airCleaner: {screen: StubTemplate},
  humidifier: {screen: StubTemplate},
  petSupplies: {screen: StubTemplate},
};
