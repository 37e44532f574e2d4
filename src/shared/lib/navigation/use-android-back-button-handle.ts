import {useFocusEffect} from '@react-navigation/native';
import {useCallback} from 'react';
import {backButton} from '@/shared/platform/back-button';

/**
 * Hears the phone's back button while the screen has focus. The handler answers true when it has dealt with the
 * press, false to let the usual way back go on; keep it the same across renders.
 */
export const useAndroidBackButtonHandle = (handler: () => boolean) =>
  useFocusEffect(useCallback(() => backButton.onPress(handler), [handler]));
