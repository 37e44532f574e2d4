/*
 * Storybook entry for the result page of the Wi-Fi step; a press on its button is logged as an
 * action.
 */
import type {ComponentProps} from 'react';
import {ConnectDeviceSuccessWifi} from './connect-device-success-wifi';

export default {
  title: 'ui/pages/ConnectDeviceSuccessWifi',
  component: ConnectDeviceSuccessWifi,
  argTypes: {onContinue: {action: 'onContinue'}},
};

export const ConnectDeviceSuccessWifiStory = (args: ComponentProps<typeof ConnectDeviceSuccessWifi>) => (
  <ConnectDeviceSuccessWifi {...args} />
);
