/*
 * Builds a result page for a number without an account. Its buttons are objects, because each sets
 * a colour beside its text.
 */
import {resultPage} from '@/shared/ui/templates';

export const AccountNotFound = resultPage({
  iconName: 'IconAccountMarked',
  title: 'Мы не нашли аккаунт\nс этим номером',
  subtitle: 'Проверьте номер и попробуйте ещё раз.\nВы также можете зарегистрироваться, используя этот номер',
  buttons: {
    onSwitchPhonePress: {color: 'secondary', children: 'Использовать другой номер'},
    onRegisterPress: {color: 'primary', children: 'Зарегистрироваться'},
  },
});
