import {AppState as native} from 'react-native';
import type {AppState} from './types';

export const appState: AppState = {
  isActive: () => native.currentState === 'active',
  onChange: listener => {
    const subscription = native.addEventListener('change', state => listener(state === 'active'));
    return () => subscription.remove();
  },
};
