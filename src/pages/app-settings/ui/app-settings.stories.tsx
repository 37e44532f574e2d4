import {AppSettings, type AppSettingsProps} from './app-settings';

export default {
  title: 'ui/pages/AppSettings',
  component: AppSettings,
  args: {
    appearanceLabel: 'Светлая',
    isLocalizationAvailable: true,
    isNotificationsAvailable: true,
    isPasswordChangeAvailable: true,
  },
  argTypes: {
    onAppearanceUpdatePress: {action: 'onAppearanceUpdatePress'},
    onAppLanguagePress: {action: 'onAppLanguagePress'},
    onChangePasswordPress: {action: 'onChangePasswordPress'},
    onNotificationPress: {action: 'onNotificationPress'},
  },
};

export const AppSettingsStory = (args: AppSettingsProps) => <AppSettings {...args} />;
