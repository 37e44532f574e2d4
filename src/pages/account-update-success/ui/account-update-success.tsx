/*
 * Builds the page that confirms that the profile data was changed.
 */
import {resultPage} from '@/shared/ui/templates';

export const AccountUpdateSuccess = resultPage({
  iconName: 'IconPersonOnChecked',
  title: 'Готово',
  subtitle: 'Данные профиля изменены',
  buttons: {onActionButtonPress: 'Хорошо'},
});
