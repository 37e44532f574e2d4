import {Dimensions} from 'react-native';

const designWidth = 380;

/** A size of the design, in proportion to the window's width. */
export const getResponsiveWidth = (size: number) => (Dimensions.get('window').width * size) / designWidth;
