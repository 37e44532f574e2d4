import {AppState} from 'react-native';
import type {Foreground} from './types';

/** Whether the app is in front. */
export const foreground: Foreground = {
  isInFront: () => AppState.currentState !== 'background',
  onChange: listener => {
    const subscription = AppState.addEventListener('change', state => {
      // An iPhone says so of an app that only lies below a question of the system, or its notifications.
      if (state !== 'inactive') listener(state === 'active');
    });
    return () => subscription.remove();
  },
};
