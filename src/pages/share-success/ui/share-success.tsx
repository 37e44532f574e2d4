/*
 * Builds the page shown once a sharing link is ready, with one button to share it and one to copy
 * it.
 */
import {resultPage} from '@/shared/ui/templates';

export const ShareSuccess = resultPage({
  iconName: 'IconPersonLink',
  title: 'Готово! Вы можете поделиться ссылкой',
  subtitle:
    'Выберите удобный способ и отправьте его.\nВы можете скопировать ссылку через кнопку “поделиться”. Ссылкой может воспользоваться только один человек',
  buttons: {onShare: 'Поделиться ссылкой', onCopy: 'Скопировать ссылку'},
});
