/*
 * Storybook entry for the home network form in the Wi-Fi device flow; its submit is logged as an
 * action.
 */
import type {ComponentProps} from 'react';
import {ConnectWiFiDeviceCredentials} from './connect-wi-fi-device-credentials';

export default {
  title: 'ui/pages/ConnectWiFiDeviceCredentials',
  component: ConnectWiFiDeviceCredentials,
  argTypes: {onSubmit: {action: 'onSubmit'}},
};

export const ConnectWiFiDeviceCredentialsStory = (
  args: ComponentProps<typeof ConnectWiFiDeviceCredentials>,
) => <ConnectWiFiDeviceCredentials {...args} />;
