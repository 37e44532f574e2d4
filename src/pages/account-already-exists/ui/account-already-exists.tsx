/*
 * Builds a result page with fixed texts; the keys of buttons are the names of its handler props.
 */
import {resultPage} from '@/shared/ui/templates';

export const AccountAlreadyExists = resultPage({
  iconName: 'IconPersonOnChecked',
  title: 'Аккаунт с этим номером уже создан',
  subtitle: 'Вы можете авторизоваться, либо зарегистрироваться с другим номером',
  buttons: {onRetryLogin: 'Авторизоваться', onUseAnotherNumber: 'Использовать другой номер'},
});
