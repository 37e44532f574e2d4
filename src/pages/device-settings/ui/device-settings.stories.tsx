/*
 * Presents the settings menu in Storybook with some of its optional rows turned on.
 */
import {DeviceSettings, type DeviceSettingsProps} from './device-settings';

/**
 * Flags missing from args, such as those for the schedule, the timers, the filter and the
 * lighting, are undefined, so the menu gets a falsy value where those rows would be.
 */
export default {
  title: '/DeviceSettings',
  component: DeviceSettings,
  args: {
    deviceName: 'Кофеварка',
    isRenameAvailable: true,
    isPlacingAvailable: true,
    isHistoryAvailable: true,
    isSoftwareUpdateAvailable: true,
    isTimeSynchronizationAvailable: true,
  },
  argTypes: {
    onDeviceNamePress: {action: 'onDeviceNamePress'},
    onPlacingManagmentPress: {action: 'onPlacingManagmentPress'},
    onHistoryPress: {action: 'onHistoryPress'},
    onDocumentationPress: {action: 'onDocumentationPress'},
    onSoftwareUpdatePress: {action: 'onSoftwareUpdatePress'},
    onSyncTimePress: {action: 'onSyncTimePress'},
    onRemoveDevicePress: {action: 'onRemoveDevicePress'},
  },
};

export const DeviceSettingsStory = (args: DeviceSettingsProps) => <DeviceSettings {...args} />;
