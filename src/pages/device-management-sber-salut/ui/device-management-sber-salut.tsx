/*
 * Builds the Salut page from its instruction alone, adding no button here.
 */
import {salutInstruction} from '@/features/voice-assistants';
import {instructionPage} from '@/shared/ui/templates';

export const DeviceManagementSberSalut = instructionPage(salutInstruction);
