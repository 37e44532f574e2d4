/*
 * Confirms a saved profile; its one button calls onContinue.
 */
import {resultPage} from '@/shared/ui/templates';

export const WeightProfileSuccess = resultPage({
  iconName: 'IconCheck',
  title: 'Изменения сохранены',
  subtitle: 'Вы сможете изменить их снова в любой момент',
  buttons: {onContinue: 'Хорошо'},
});
