/*
 * Shows the naming page in Storybook with a suggested name and one other name already in use, and
 * logs onSetName.
 */
import {ShareDeviceRename, type ShareDeviceRenameProps} from './share-device-rename';

export default {
  title: 'ui/pages/ShareDeviceRename',
  component: ShareDeviceRename,
  args: {deviceName: 'VT-A310V', existedDeviceNames: ['Мультиварка'], isLoading: false},
  argTypes: {onSetName: {action: 'onSetName'}},
};

export const ShareDeviceRenameStory = (args: ShareDeviceRenameProps) => <ShareDeviceRename {...args} />;
