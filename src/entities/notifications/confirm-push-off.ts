/*
 * Asks before notifications are switched off: switchOff runs only on the destructive button, and
 * onCancel, if given, on the other.
 */
import {alert} from '@/shared/platform/alert';

export const confirmPushOff = (switchOff: () => void, onCancel?: () => void) =>
  alert(
    'Выключить уведомления?',
    'После отключения уведомлений вы не сможете получать полезную информацию об использовании вашей техники, новинках и акциях. Вы уверены?',
    [
      {text: 'Да', style: 'destructive', onPress: switchOff},
      {text: 'Отмена', onPress: onCancel},
    ],
  );
