import {Alert as native} from 'react-native';
import type {Alert, AlertButton} from './types';

export type {AlertButton} from './types';

/** Nobody reads a question sooner. */
const READING_MS = 500;

export const alert: Alert = (title, message, buttons, options = {}) => {
  const {isCancelable = false, onDismiss} = options;
  const askedAt = performance.now();
  // The second tap of a double tap may meet the button that deletes: then the question comes again.
  const onceRead = ({onPress, ...button}: AlertButton) => ({
    ...button,
    onPress: () => {
      const isRead = button.style !== 'destructive' || performance.now() - askedAt >= READING_MS;
      return isRead ? onPress?.() : alert(title, message, buttons, options);
    },
  });
  native.alert(title, message, buttons?.map(onceRead), {cancelable: isCancelable, onDismiss});
};
