import {Dimensions} from 'react-native';

/** Taken once: a phone's screen keeps its width. */
export const isExtraSmallDisplay = Dimensions.get('window').width <= 320;
