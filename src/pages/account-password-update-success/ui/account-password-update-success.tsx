/*
 * Builds the page that confirms a changed password and offers to sign in.
 */
import {resultPage} from '@/shared/ui/templates';

export const AccountPasswordUpdateSuccess = resultPage({
  iconName: 'IconShieldChecked',
  title: 'Пароль изменен',
  subtitle: 'Теперь вы можете войти в аккаунт с новым паролем',
  buttons: {onAuthPress: 'Войти'},
});
