/*
 * Holds the rows of the settings routes that deal with sharing a device. No row sets a title: the
 * list and the users screen set theirs while they render. The satisfies check covers the rows but
 * leaves the exact keys in the exported type.
 */
import type {SettingsRoutes} from '@/shared/routes';
import {CloseItem, type RouteTable} from '@/shared/ui/stack';
import {ShareDeviceListScreen} from './share-device-list-screen';
import {ShareDeviceSuccessScreen} from './share-device-success-screen';
import {ShareDeviceUsersScreen} from './share-device-users-screen';

const headerBackground = 'additional';

/** How an owner lets others use a device. */
export const deviceSharingRoutes = {
  shareDeviceList: {screen: ShareDeviceListScreen, headerBackground},
  shareDeviceUsers: {screen: ShareDeviceUsersScreen, headerBackground},
  shareDeviceSuccess: {
    screen: ShareDeviceSuccessScreen,
    headerBackground,
    options: {headerLeft: () => <CloseItem />},
  },
} satisfies Partial<RouteTable<SettingsRoutes>>;
