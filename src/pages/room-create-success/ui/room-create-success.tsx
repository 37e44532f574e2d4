/*
 * Builds the page for a created room; the key in buttons becomes the name of its handler prop.
 */
import {resultPage} from '@/shared/ui/templates';

export const RoomCreateSuccess = resultPage({
  iconName: 'IconCheck',
  title: 'Комната создана',
  subtitle: 'Теперь вы можете добавить в эту комнату устройства',
  buttons: {onDone: 'Хорошо'},
});
