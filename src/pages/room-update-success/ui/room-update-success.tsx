/*
 * Builds the page for a renamed room; its one button calls onDone.
 */
import {resultPage} from '@/shared/ui/templates';

export const RoomUpdateSuccess = resultPage({
  iconName: 'IconCheck',
  title: 'Комната переименована',
  subtitle: 'Теперь вы можете добавить в эту комнату устройства',
  buttons: {onDone: 'Хорошо'},
});
