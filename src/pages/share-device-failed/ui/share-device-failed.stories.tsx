/*
 * Shows the page for a guest device that was not added in Storybook and logs onClose as an action.
 */
import type {ComponentProps} from 'react';
import {ShareDeviceFailed} from './share-device-failed';

export default {
  title: 'ui/pages/ShareDeviceFailed',
  component: ShareDeviceFailed,
  argTypes: {onClose: {action: 'onClose'}},
};

export const ShareDeviceFailedStory = (args: ComponentProps<typeof ShareDeviceFailed>) => (
  <ShareDeviceFailed {...args} />
);
