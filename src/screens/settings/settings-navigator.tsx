/*
 * Gathers the screens of the settings into one route table and draws it as a stack. Account,
 * sharing, device management and support bring tables of their own, which are spread in beside the
 * entries written here, so their routes lie in the same stack as the home page.
 */
import {accountSettingsRoutes} from '@/screens/account-settings';
import {deviceManagementRoutes} from '@/screens/device-management';
import {deviceSharingRoutes} from '@/screens/device-sharing';
import {RoomSettingsNavigatorConnector} from '@/screens/rooms';
import {supportRoutes} from '@/screens/support';
import type {SettingsRoutes} from '@/shared/routes';
import {RouteStack, type RouteTable} from '@/shared/ui/stack';
import {AppInformationScreen} from './app-information-screen';
import {AppearanceUpdateScreen, AppSettingsScreen, LanguageSettingsScreen} from './app-settings-screens';
import {NotificationsSettingsScreen} from './notifications-settings-screen';
import {SettingsHomeScreen} from './settings-home-screen';

/**
 * Named like the route option, so the entries can take it in shorthand.
 */
const headerBackground = 'additional';

/**
 * In an object a later key replaces an equal earlier one, so a spread table must not reuse a name
 * found here. Rooms come as a navigator of their own under a single route, with the header of this
 * stack turned off.
 */
const routes: RouteTable<SettingsRoutes> = {
  home: {screen: SettingsHomeScreen, header: 'Настройки', headerBackground},
  ...accountSettingsRoutes,
  appSettings: {screen: AppSettingsScreen, header: 'Настройки приложения', headerBackground},
  notificationsSettings: {screen: NotificationsSettingsScreen, header: 'Уведомления', headerBackground},
  appearanceUpdate: {screen: AppearanceUpdateScreen, header: 'Тема приложения', headerBackground},
  languageSettings: {screen: LanguageSettingsScreen},
  ...deviceSharingRoutes,
  ...deviceManagementRoutes,
  roomSettings: {screen: RoomSettingsNavigatorConnector, header: false},
  ...supportRoutes,
  appInformation: {screen: AppInformationScreen, header: 'О приложении'},
};

/** All that opens behind the settings button of the main screen. */
export const SettingsNavigatorConnector = () => <RouteStack routes={routes} />;
