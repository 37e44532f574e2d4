import type {UsePageFocus} from './types';

/** The phone does so by itself. */
export const usePageFocus: UsePageFocus = () => undefined;
