import {resultPage} from '@/shared/ui/templates';

export const ConnectDeviceAdded = resultPage({
  iconName: 'IconCheck',
  title: 'Устройство добавлено',
  subtitle: 'Теперь вы можете им воспользоваться',
  buttons: {onContinue: 'Хорошо'},
});
