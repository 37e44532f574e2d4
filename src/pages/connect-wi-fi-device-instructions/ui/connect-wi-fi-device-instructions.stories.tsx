/*
 * Storybook entry for the Wi-Fi device instructions, using the catalogue's `INSTRUCTION_NOT_FOUND`
 * steps as its content and logging the press on the submit button.
 */
import type {ComponentProps} from 'react';
import {INSTRUCTION_NOT_FOUND} from '@/entities/catalogue';
import {ConnectWiFiDeviceInstructions} from './connect-wi-fi-device-instructions';

export default {
  title: 'ui/pages/ConnectWiFiDeviceInstructions',
  component: ConnectWiFiDeviceInstructions,
  args: {instructions: INSTRUCTION_NOT_FOUND},
  argTypes: {onContinuePress: {action: 'onContinuePress'}},
};

export const ConnectWiFiDeviceInstructionsStory = (
  args: ComponentProps<typeof ConnectWiFiDeviceInstructions>,
) => <ConnectWiFiDeviceInstructions {...args} />;
