/*
 * Storybook entry for the page on resetting a device, with both of its buttons logged as actions.
 */
import type {ComponentProps} from 'react';
import {ConnectTuyaDeviceReset} from './connect-tuya-device-reset';

export default {
  title: 'ui/pages/ConnectTuyaDeviceReset',
  component: ConnectTuyaDeviceReset,
  argTypes: {onContinue: {action: 'onContinue'}, onTroubleshoot: {action: 'onTroubleshoot'}},
};

export const ConnectTuyaDeviceResetStory = (args: ComponentProps<typeof ConnectTuyaDeviceReset>) => (
  <ConnectTuyaDeviceReset {...args} />
);
