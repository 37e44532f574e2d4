import {resultPage} from '@/shared/ui/templates';

export const ConnectDeviceDeviceManagementInstruction = resultPage({
  iconName: 'IconVoiceAssistants',
  title: 'Голосовые помощники',
  subtitle: 'Для управления устройствами через сторонние источники ознакомьтесь пожалуйста с инструкциями.',
  buttons: {onInstructionPress: 'Управление устройствами', onSkipPress: 'Пропустить'},
});
