import type {UseOpenedPage, UsePageFocus} from './types';

/** The phone does so by itself. */
export const usePageFocus: UsePageFocus = () => undefined;

/** A phone's pages take no focus. */
export const useOpenedPage: UseOpenedPage = () => undefined;
