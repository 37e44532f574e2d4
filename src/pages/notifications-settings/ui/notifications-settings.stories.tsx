/*
 * Shows the settings page with everything switched on and nothing loading. Presses are only
 * logged, so a value changes through the story's controls. Turning isNotificationsEnabled off
 * there disables the three checkboxes but leaves their ticks as they are.
 */
import {NotificationsSettings, type NotificationsSettingsProps} from './notifications-settings';

export default {
  title: 'pages/NotificationsSettings',
  component: NotificationsSettings,
  args: {
    isNotificationsEnabled: true,
    isSystemNotificationEnabled: true,
    isMarketingNotificationEnabled: true,
    isDeviceNotificationEnabled: true,
    isNotificationsLoading: false,
  },
  argTypes: {
    onSwitchNotifications: {action: 'onSwitchNotifications'},
    onSwitchSystemNotifications: {action: 'onSwitchSystemNotifications'},
    onSwitchMarketingNotifications: {action: 'onSwitchMarketingNotifications'},
    onSwitchDeviceNotifications: {action: 'onSwitchDeviceNotifications'},
  },
};

export const NotificationsSettingsStory = (args: NotificationsSettingsProps) => (
  <NotificationsSettings {...args} />
);
