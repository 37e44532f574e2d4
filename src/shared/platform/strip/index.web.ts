import type {Strip} from './types';

/** The page's own styles tell by it whose bar to show. */
export const strip: Strip = {testID: 'strip'};
