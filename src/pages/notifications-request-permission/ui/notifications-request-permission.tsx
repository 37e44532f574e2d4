/*
 * Builds the page that asks for permission to notify. The keys of buttons are the handler names
 * that its story passes in.
 */
import {resultPage} from '@/shared/ui/templates';

export const NotificationsRequestPermission = resultPage({
  iconName: 'IconBellOnFilled',
  title: 'Разрешите уведомления',
  subtitle: 'Чтобы получать сообщения от устройств и полезную информацию от Corvane',
  buttons: {onNotificationAllow: 'Разрешить', onNotificationDeny: 'Не сейчас'},
});
