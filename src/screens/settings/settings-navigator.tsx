import {accountSettingsRoutes} from '@/screens/account-settings';
import {ComingScreen} from '@/screens/coming-screen';
import {RoomSettingsNavigatorConnector} from '@/screens/rooms';
import {CloseItem, RouteStack, type RouteTable} from '@/shared/ui/stack';
import {AppInformationScreen, LanguageSettingsScreen} from './app-information-screens';
import {AppearanceUpdateScreen, AppSettingsScreen} from './app-settings-screens';
import {NotificationsSettingsScreen} from './notifications-settings-screen';
import {SettingsHomeScreen} from './settings-home-screen';

const headerBackground = 'additional';

const routes: RouteTable = {
  home: {screen: SettingsHomeScreen, header: 'Настройки', headerBackground},
  ...accountSettingsRoutes,
  appSettings: {screen: AppSettingsScreen, header: 'Настройки приложения', headerBackground},
  notificationsSettings: {screen: NotificationsSettingsScreen, header: 'Уведомления', headerBackground},
  appearanceUpdate: {screen: AppearanceUpdateScreen, header: 'Тема приложения', headerBackground},
  languageSettings: {screen: LanguageSettingsScreen},
  shareDeviceList: {screen: ComingScreen, headerBackground},
  shareDeviceUsers: {screen: ComingScreen, headerBackground},
  shareDeviceSuccess: {
    screen: ComingScreen,
    headerBackground,
    options: {headerLeft: () => <CloseItem />},
  },
  deviceManagement: {screen: ComingScreen, header: 'Управление устройствами', headerBackground},
  deviceManagementGateway: {screen: ComingScreen, header: 'Управление через Gateway'},
  deviceManagementAlice: {screen: ComingScreen, header: 'Управление через Алису', headerBackground},
  deviceManagementMarusia: {screen: ComingScreen, header: 'Управление через Марусю', headerBackground},
  deviceManagementSberSalut: {screen: ComingScreen, header: 'Управление через Салют', headerBackground},
  gatewayInstruction: {screen: ComingScreen, header: 'Инструкция'},
  roomSettings: {screen: RoomSettingsNavigatorConnector, header: false},
  voiceAssistant: {screen: ComingScreen},
  support: {screen: ComingScreen, header: 'Поддержка'},
  supportSuccess: {screen: ComingScreen, header: false, options: {gestureEnabled: false}},
  supportFail: {screen: ComingScreen, header: false, options: {gestureEnabled: false}},
  appInformation: {screen: AppInformationScreen, header: 'О приложении'},
};

/** All that opens behind the settings button of the main screen. */
export const SettingsNavigatorConnector = () => <RouteStack routes={routes} />;
