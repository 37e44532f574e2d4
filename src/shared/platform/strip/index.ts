/*
 * Fingers draw the list along, so its bar is hidden.
 */
import type {Strip} from './types';

export const strip: Strip = {showsHorizontalScrollIndicator: false};
