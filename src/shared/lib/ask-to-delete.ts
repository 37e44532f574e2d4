import {alert} from '@/shared/platform/alert';

/** The question before something is deleted for good. */
export const askToDelete = (title: string, message: string, onDelete: () => void) =>
  alert(title, message, [
    {text: 'Удалить', style: 'destructive', onPress: onDelete},
    {text: 'Отмена', style: 'cancel'},
  ]);
