/*
 * Builds the Marusia page from its instruction and one button keyed by handler name.
 */
import {marusiaInstruction} from '@/features/voice-assistants';
import {instructionPage} from '@/shared/ui/templates';

export const DeviceManagementMarusia = instructionPage({
  ...marusiaInstruction,
  buttons: {onToMarusiaAppPress: 'Перейти в Марусю'},
});
