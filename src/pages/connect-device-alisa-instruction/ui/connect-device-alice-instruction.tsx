import {aliceInstruction} from '@/features/voice-assistants';
import {instructionPage} from '@/shared/ui/templates';

export const ConnectDeviceAliceInstruction = instructionPage({
  ...aliceInstruction,
  buttons: {
    onToSmartHomeAppPress: {color: 'secondary', children: 'Перейти в Умный Дом'},
    onContinue: {color: 'primary', children: 'На главный экран'},
  },
});
