/*
 * Maps each signed-in route name to the screen that is drawn for it and to the look of its header.
 * Main, the disconnected screen and ComingScreen are imported outright, while settings, kettle and
 * coffee maker go through lazyScreen with a dynamic import. The routes without a screen of their
 * own share ComingScreen.
 */
import {ComingScreen} from '@/screens/coming-screen';
import {MainScreen} from '@/screens/main';
import {lazyScreen} from '@/shared/lib/lazy-screen';
import type {RouteTable} from '@/shared/ui/stack';
import {DeviceDisconnectedScreen} from './device-disconnected-screen';

/**
 * Made once at module level, so the component stays the same one between drawings. Made inside a
 * render it would be a new type each time, and React would mount its screens afresh.
 */
const SettingsNavigatorConnector = lazyScreen(
  'SettingsNavigatorConnector',
  () => import('@/screens/settings'),
);

/**
 * The import stands inside a function, so building this table doesn't run it; a bare import() here
 * would begin loading the kettle's screens at once.
 */
const KettleNavigatorConnector = lazyScreen('KettleNavigatorConnector', () => import('@/screens/kettle'));
const CoffeeMakerNavigatorConnector = lazyScreen(
  'CoffeeMakerNavigatorConnector',
  () => import('@/screens/coffee-maker'),
);

/** The signed-in screens. A family's screens load when first opened. */
export const signedInRoutes: RouteTable = {
  main: {screen: MainScreen, header: false},
  multiBaker: {screen: ComingScreen},
  kettle: {screen: KettleNavigatorConnector, header: false},
  multiCooker: {screen: ComingScreen},
  scales: {screen: ComingScreen},
  iron: {screen: ComingScreen},
  coffeeMaker: {screen: CoffeeMakerNavigatorConnector, header: false},
  oven: {screen: ComingScreen},
  wiper: {screen: ComingScreen},
  notifications: {screen: ComingScreen, header: 'Уведомления', headerBackground: 'additional'},
  notificationDetails: {screen: ComingScreen, header: 'Уведомление', headerBackground: 'additional'},
  settings: {screen: SettingsNavigatorConnector, header: false},
  deviceConnection: {screen: ComingScreen},
  deviceSettings: {screen: ComingScreen},
  deviceDisconnected: {screen: DeviceDisconnectedScreen},
  kitchenScales: {screen: ComingScreen},
  vacuumCleaner: {screen: ComingScreen},
  airCleaner: {screen: ComingScreen},
  humidifier: {screen: ComingScreen},
  petSupplies: {screen: ComingScreen},
};
