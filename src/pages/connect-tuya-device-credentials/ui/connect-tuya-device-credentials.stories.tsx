/*
 * Storybook entry for the form that asks for the home network; what `onSubmit` receives is logged
 * as an action.
 */
import type {ComponentProps} from 'react';
import {ConnectTuyaDeviceCredentials} from './connect-tuya-device-credentials';

export default {
  title: 'ui/pages/connectTuyaDeviceNavigator',
  component: ConnectTuyaDeviceCredentials,
  argTypes: {onSubmit: {action: 'onSubmit'}},
};

export const ConnectTuyaDeviceCredentialsStory = (
  args: ComponentProps<typeof ConnectTuyaDeviceCredentials>,
) => <ConnectTuyaDeviceCredentials {...args} />;
