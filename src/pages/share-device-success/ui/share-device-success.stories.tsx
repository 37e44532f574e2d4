/*
 * Shows the page for a connected guest device in Storybook and logs onContinue as its only action.
 */
import type {ComponentProps} from 'react';
import {ShareDeviceSuccess} from './share-device-success';

export default {
  title: 'ui/pages/ShareDeviceSuccess',
  component: ShareDeviceSuccess,
  argTypes: {onContinue: {action: 'onContinue'}},
};

export const ShareDeviceSuccessStory = (args: ComponentProps<typeof ShareDeviceSuccess>) => (
  <ShareDeviceSuccess {...args} />
);
