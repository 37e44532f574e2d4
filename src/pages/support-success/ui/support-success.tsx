/*
 * Builds the page confirming a sent support request; its one button calls onPressDone.
 */
import {resultPage} from '@/shared/ui/templates';

export const SupportSuccess = resultPage({
  iconName: 'IconMessageChecked',
  title: 'Обращение отправлено',
  subtitle: 'Мы постараемся оперативно связаться с вами по вашему обращению',
  buttons: {onPressDone: 'Закрыть'},
});
