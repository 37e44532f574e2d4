import {Alert as native} from 'react-native';
import type {Alert} from './types';

export type {AlertButton} from './types';

export const alert: Alert = (title, message, buttons, {isCancelable = false, onDismiss} = {}) =>
  native.alert(title, message, buttons, {cancelable: isCancelable, onDismiss});
