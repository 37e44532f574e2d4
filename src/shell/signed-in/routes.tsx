/*
 * Ties each signed-in route to its screen and header. lazyStack pairs a lazily loaded component
 * with a header that is turned off; the appliance table is made of such pairs and is then spread
 * into the full table. The name given to lazyStack must be an export of the imported module, and
 * the type of load checks it: 'KettleNavigatorConnector' compiles if the kettle import resolves to
 * a record with that key.
 */
import type {ComponentType} from 'react';
import {MainScreen} from '@/screens/main';
import type {DeviceRoute, DeviceRouteParams, SignedInRoutes} from '@/shared/routes';
import {lazyScreen, type RouteTable} from '@/shared/ui/stack';
import {StubTemplate} from '@/shared/ui/templates';

/** A stack of its own, with its own headers, that loads when it is first opened. */
const lazyStack = <Name extends string, Props extends object>(
  name: Name,
  load: () => Promise<Record<Name, ComponentType<Props>>>,
) => ({screen: lazyScreen(name, load), header: false as const});

/** The pages of each family of appliances. */
const devices: RouteTable<Record<DeviceRoute, DeviceRouteParams>> = {
  multiBaker: lazyStack('MultiBakerNavigatorConnector', () => import('@/screens/multi-baker')),
  kettle: lazyStack('KettleNavigatorConnector', () => import('@/screens/kettle')),
  multiCooker: lazyStack('MultiCookerNavigatorConnector', () => import('@/screens/multi-cooker')),
  scales: lazyStack('ScalesNavigatorConnector', () => import('@/screens/scales')),
  iron: lazyStack('IronNavigatorConnector', () => import('@/screens/iron')),
  coffeeMaker: lazyStack('CoffeeMakerNavigatorConnector', () => import('@/screens/coffee-maker')),
  oven: lazyStack('OvenNavigatorConnector', () => import('@/screens/oven')),
  wiper: lazyStack('WiperNavigatorConnector', () => import('@/screens/wiper')),
  kitchenScales: lazyStack('KitchenScalesNavigatorConnector', () => import('@/screens/kitchen-scales')),
  vacuumCleaner: lazyStack('VacuumCleanerNavigatorConnector', () => import('@/screens/vacuum-cleaner')),
  airCleaner: lazyStack('AirCleanerNavigatorConnector', () => import('@/screens/air-cleaner')),
  humidifier: lazyStack('HumidifierNavigatorConnector', () => import('@/screens/humidifier')),
  petSupplies: lazyStack('PetSuppliesNavigatorConnector', () => import('@/screens/pet-supplies')),
};

/**
 * Appliance routes come in through the spread, so a new family belongs in devices, whose type is
 * keyed by DeviceRoute. A key written after the spread would replace the same key from devices,
 * one written before it would be replaced. The two notification routes call lazyScreen directly
 * because lazyStack fixes the header at false and they need a title; both take their component
 * from the same module.
 */
export const signedInRoutes: RouteTable<SignedInRoutes> = {
  main: {screen: MainScreen, header: false},
  ...devices,
  notifications: {
    screen: lazyScreen<'NotificationsScreen', object>(
      'NotificationsScreen',
      () => import('@/screens/notifications'),
    ),
    header: 'Уведомления',
    headerBackground: 'additional',
  },
  notificationDetails: {
    screen: lazyScreen('NotificationDetailsScreen', () => import('@/screens/notifications')),
    header: 'Уведомление',
    headerBackground: 'additional',
  },
  settings: lazyStack('SettingsNavigatorConnector', () => import('@/screens/settings')),
  deviceConnection: lazyStack(
    'DeviceConnectionNavigatorConnector',
    () => import('@/screens/device-connection'),
  ),
  deviceSettings: lazyStack('DeviceSettingsNavigatorConnector', () => import('@/screens/device-settings')),
  deviceDisconnected: {screen: () => <StubTemplate title="Устройство отвязалось" />},
};
