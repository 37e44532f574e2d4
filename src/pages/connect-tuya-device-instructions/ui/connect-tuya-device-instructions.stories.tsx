/*
 * Storybook entry for the Tuya instructions page, using the catalogue's `INSTRUCTION_NOT_FOUND`
 * steps as its content and logging the press that leads to the settings.
 */
import type {ComponentProps} from 'react';
import {INSTRUCTION_NOT_FOUND} from '@/entities/catalogue';
import {ConnectTuyaDeviceInstructions} from './connect-tuya-device-instructions';

export default {
  title: 'ui/pages/ConnectTuyaDeviceInstructions',
  component: ConnectTuyaDeviceInstructions,
  args: {instructions: INSTRUCTION_NOT_FOUND},
  argTypes: {onOpenSettingsPress: {action: 'onOpenSettingsPress'}},
};

export const ConnectTuyaDeviceInstructionsStory = (
  args: ComponentProps<typeof ConnectTuyaDeviceInstructions>,
) => <ConnectTuyaDeviceInstructions {...args} />;
