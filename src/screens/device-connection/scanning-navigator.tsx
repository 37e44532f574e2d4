/*
 * Puts the scanning and network screens into one gated stack and picks which of them it starts
 * with. The outer route `scanDevice` names a screen and its params; both are handed to the gate
 * together with the route table.
 */
import {GatedStack} from '@/screens/gated-stack';
import type {AnyRouteTable, RouteRow, RouteTable} from '@/shared/ui/stack';
import {
  ConnectDeviceInstructionsScreen,
  ConnectDeviceNearListScreen,
  ScanningDeviceListScreen,
} from './bluetooth';
import type {AddingRoutes, ScanningRoutes} from './routes';
import {ConnectTuyaDeviceCredentialsScreen, ScanningTuyaDeviceListScreen} from './tuya';
import {
  ConnectWiFiDeviceCredentialsScreen,
  ConnectWiFiDeviceInstructionsScreen,
  ScanningWiFiDeviceScreen,
} from './wifi';

/**
 * Names no animation, so the stack's own default applies.
 */
const slides = {header: false} satisfies Partial<RouteRow>;
const fades = {header: false, options: {animation: 'fade'}} satisfies Partial<RouteRow>;

/**
 * The type demands a row for each key of `ScanningRoutes`, so a new route there fails to compile
 * until it has a screen here.
 */
const routes: RouteTable<ScanningRoutes> = {
  connectDeviceInstructions: {screen: ConnectDeviceInstructionsScreen, ...fades},
  connectDeviceNearList: {screen: ConnectDeviceNearListScreen, ...slides},
  scanningDeviceList: {screen: ScanningDeviceListScreen, ...fades},
  connectWiFiDeviceCredentials: {screen: ConnectWiFiDeviceCredentialsScreen, ...slides},
  connectWiFiDeviceInstructions: {screen: ConnectWiFiDeviceInstructionsScreen, ...fades},
  scanningWiFiDevice: {screen: ScanningWiFiDeviceScreen, ...fades},
  scanningTuyaDeviceList: {screen: ScanningTuyaDeviceListScreen, ...slides},
  connectTuyaDeviceCredentials: {screen: ConnectTuyaDeviceCredentialsScreen, ...slides},
};

/** Where the gate has held somebody up, the stack begins, once it opens, with the screen that was asked for. */
export const ScanningNavigator = ({screen, params}: AddingRoutes['scanDevice']) => {
  // An object's key keeps the place where it was first written. With `scanningWiFiDevice` asked
  // for, that key comes first, and the spread after it sets the same row again without moving it.
  // Were the spread put first, the order would stay that of `routes`.
  const wantedFirst: AnyRouteTable = {[screen]: routes[screen], ...routes};
  return <GatedStack isHeaderless routes={wantedFirst} params={params} />;
};
