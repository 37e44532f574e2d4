/*
 * Builds the page for a support request that failed, with retry and close.
 */
import {resultPage} from '@/shared/ui/templates';

export const SupportFail = resultPage({
  iconName: 'IconMessageFailed',
  title: 'Не удалось отправить обращение',
  subtitle: 'Вы можете попробовать снова',
  buttons: {onPressTryAgain: 'Попробовать снова', onPressDone: 'Закрыть'},
});
