import {setStringAsync} from 'expo-clipboard';
import {Share as native} from 'react-native';
import type {Share} from './types';

export const share: Share = {
  text: async (message, title) => void (await native.share({message, title})),
  copy: async text => void (await setStringAsync(text)),
};
