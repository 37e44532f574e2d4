/*
 * Builds the Alice page from its instruction and one button keyed by handler name.
 */
import {aliceInstruction} from '@/features/voice-assistants';
import {instructionPage} from '@/shared/ui/templates';

export const DeviceManagementAlice = instructionPage({
  ...aliceInstruction,
  buttons: {onToSmartHomeAppPress: 'Перейти в Умный Дом'},
});
