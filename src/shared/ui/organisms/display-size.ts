import {Dimensions} from 'react-native';

/** Of the phone's whole screen, taken once. */
export const width = Dimensions.get('screen').width;
export const isSmallDisplay = width <= 375;
export const isExtraSmallDisplay = width <= 320;
