/*
 * A result page for a finished connection, with one button bound to `onContinue`.
 */
import {resultPage} from '@/shared/ui/templates';

export const ConnectDeviceSuccess = resultPage({
  iconName: 'IconCheck',
  title: 'Устройство подключено',
  subtitle: 'Осталось сделать несколько настроек',
  buttons: {onContinue: 'Продолжить'},
});
