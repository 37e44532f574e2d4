import {Dimensions} from 'react-native';

// Taken once: a phone's screen keeps its width.
export const {width} = Dimensions.get('window');
/** For callers of their own: the app asks only for the next one. */
export const isSmallDisplay = width <= 375;
export const isExtraSmallDisplay = width <= 320;
