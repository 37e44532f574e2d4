import {accountSettingsRoutes} from '@/screens/account-settings';
import {RoomSettingsNavigatorConnector} from '@/screens/rooms';
import {CloseItem, RouteStack, type RouteTable} from '@/shared/ui/stack';
import {StubTemplate} from '@/shared/ui/templates';
import {AppInformationScreen} from './app-information-screen';
import {AppearanceUpdateScreen, AppSettingsScreen, LanguageSettingsScreen} from './app-settings-screens';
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
  shareDeviceList: {screen: StubTemplate, headerBackground},
  shareDeviceUsers: {screen: StubTemplate, headerBackground},
  shareDeviceSuccess: {
    screen: StubTemplate,
    headerBackground,
    options: {headerLeft: () => <CloseItem />},
  },
  deviceManagement: {screen: StubTemplate, header: 'Управление устройствами', headerBackground},
  deviceManagementGateway: {screen: StubTemplate, header: 'Управление через Gateway'},
  deviceManagementAlice: {screen: StubTemplate, header: 'Управление через Алису', headerBackground},
  deviceManagementMarusia: {screen: StubTemplate, header: 'Управление через Марусю', headerBackground},
  deviceManagementSberSalut: {screen: StubTemplate, header: 'Управление через Салют', headerBackground},
  gatewayInstruction: {screen: StubTemplate, header: 'Инструкция'},
  roomSettings: {screen: RoomSettingsNavigatorConnector, header: false},
  voiceAssistant: {screen: StubTemplate},
  support: {screen: StubTemplate, header: 'Поддержка'},
  supportSuccess: {screen: StubTemplate, header: false, options: {gestureEnabled: false}},
  supportFail: {screen: StubTemplate, header: false, options: {gestureEnabled: false}},
  appInformation: {screen: AppInformationScreen, header: 'О приложении'},
};

/** All that opens behind the settings button of the main screen. */
export const SettingsNavigatorConnector = () => <RouteStack routes={routes} />;
