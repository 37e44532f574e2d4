/*
 * Storybook entry for the page that reports a connected device; a press on its button is logged.
 */
import type {ComponentProps} from 'react';
import {ConnectDeviceSuccess} from './connect-device-success';

export default {
  title: 'ui/pages/ConnectDeviceSuccess',
  component: ConnectDeviceSuccess,
  argTypes: {onContinue: {action: 'onContinue'}},
};

export const ConnectDeviceSuccessStory = (args: ComponentProps<typeof ConnectDeviceSuccess>) => (
  <ConnectDeviceSuccess {...args} />
);
