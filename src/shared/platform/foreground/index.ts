import {AppState} from 'react-native';
import type {Foreground} from './types';

/** Whether the app is in front. */
export const foreground: Foreground = {
  isInFront: () => AppState.currentState !== 'background',
  onChange: listener => {
    const subscription = AppState.addEventListener('change', state => listener(state === 'active'));
    return () => subscription.remove();
  },
};
