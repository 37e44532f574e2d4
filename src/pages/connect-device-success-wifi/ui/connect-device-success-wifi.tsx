/*
 * A result page with fixed texts, whose single button calls the `onContinue` prop.
 */
import {resultPage} from '@/shared/ui/templates';

export const ConnectDeviceSuccessWifi = resultPage({
  iconName: 'IconCheck',
  title: 'Устройство почти подключено',
  subtitle: 'Осталось сделать несколько настроек',
  buttons: {onContinue: 'Продолжить'},
});
