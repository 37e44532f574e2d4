/*
 * Hands texts to the system's share sheet or its clipboard; here `text` never answers "copied".
 */
import {setStringAsync} from 'expo-clipboard';
import {Share as native} from 'react-native';
import type {Share} from './types';

export const share: Share = {
  text: async (message, title) => {
    await native.share({message, title});
    return 'offered';
  },
  copy: async text => void (await setStringAsync(text)),
};
