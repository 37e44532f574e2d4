/*
 * Builds the rename confirmation from fixed texts and one closing button.
 */
import {resultPage} from '@/shared/ui/templates';

export const DeviceRenameSuccess = resultPage({
  iconName: 'IconCheck',
  title: 'Имя изменено',
  subtitle: 'Теперь ваше устройство называется по-новому',
  buttons: {onDone: 'Хорошо'},
});
