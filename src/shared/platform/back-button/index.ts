import {BackHandler} from 'react-native';
import type {BackButton} from './types';

export const backButton: BackButton = {
  // The navigation hears the phone's button by itself.
  follow: () => () => undefined,
  onPress: handler => {
    const subscription = BackHandler.addEventListener('hardwareBackPress', handler);
    return () => subscription.remove();
  },
};
