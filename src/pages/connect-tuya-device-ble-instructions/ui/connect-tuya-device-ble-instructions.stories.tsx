/*
 * Storybook entry for the BLE instructions page, filled with the catalogue's
 * `INSTRUCTION_NOT_FOUND` steps, so the story needs no instructions of its own. The submit press
 * is logged.
 */
import type {ComponentProps} from 'react';
import {INSTRUCTION_NOT_FOUND} from '@/entities/catalogue';
import {ConnectTuyaDeviceBLEInstructions} from './connect-tuya-device-ble-instructions';

export default {
  title: 'ui/pages/ConnectTuyaDeviceBLEInstructions',
  component: ConnectTuyaDeviceBLEInstructions,
  args: {instructions: INSTRUCTION_NOT_FOUND},
  argTypes: {onOpenSettingsPress: {action: 'onOpenSettingsPress'}},
};

export const ConnectTuyaDeviceInstructionsStory = (
  args: ComponentProps<typeof ConnectTuyaDeviceBLEInstructions>,
) => <ConnectTuyaDeviceBLEInstructions {...args} />;
