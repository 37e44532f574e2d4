/*
 * A result page for a failed load, with one button for another try.
 */
import {resultPage} from '@/shared/ui/templates';

export const MyProductsFailed = resultPage({
  iconName: 'IconMessageFailed',
  title: 'Не удалось\nзагрузить данные',
  subtitle: 'Проверьте доступ к сети интернет\nи повторите попытку',
  buttons: {onRetry: 'Повторить'},
});
