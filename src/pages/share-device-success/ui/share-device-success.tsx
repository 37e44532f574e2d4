import {resultPage} from '@/shared/ui/templates';

export const ShareDeviceSuccess = resultPage({
  iconName: 'IconCheck',
  title: 'Гостевое устройство подключено',
  subtitle: 'Осталось сделать несколько настроек',
  buttons: {onContinue: 'Продолжить'},
});
