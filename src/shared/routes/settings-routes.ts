/** All that opens behind the settings button of the main screen. Other areas open some of it too. */
export type SettingsRoutes = {
  home: undefined;
  accountUpdate: undefined;
  accountUpdateSuccess: undefined;
  accountPasswordUpdate: undefined;
  accountPasswordUpdateSuccess: undefined;
  appSettings: undefined;
  notificationsSettings: undefined;
  appearanceUpdate: undefined;
  languageSettings: undefined;
  shareDeviceList: undefined;
  shareDeviceUsers: {deviceId: string; deviceName: string};
  shareDeviceSuccess: {shareUrl: string};
  deviceManagement: undefined;
  deviceManagementGateway: undefined;
  deviceManagementAlice: undefined;
  deviceManagementMarusia: undefined;
  deviceManagementSberSalut: undefined;
  gatewayInstruction: undefined;
  roomSettings: undefined;
  voiceAssistant: undefined;
  support: undefined;
  supportSuccess: undefined;
  supportFail: undefined;
  appInformation: undefined;
};
