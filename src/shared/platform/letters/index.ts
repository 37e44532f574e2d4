/*
 * Follows the phone's font scale: a change draws the component again.
 */
import {useWindowDimensions} from 'react-native';
import type {UseLetterScale} from './types';

export const useLetterScale: UseLetterScale = () => useWindowDimensions().fontScale;
