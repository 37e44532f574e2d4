import {useLayoutEffect, useRef} from 'react';
import type {UsePageFocus} from './types';

export const usePageFocus: UsePageFocus = (pageOnTop?: string) => {
  const left = useRef<{page?: string; focused?: HTMLElement}[]>([]);
  useLayoutEffect(() => {
    const place = left.current.findIndex(({page}) => page === pageOnTop);
    const [back] = place < 0 ? [] : left.current.splice(place);
    back?.focused?.focus({preventScroll: true});
    return () => void left.current.push({page: pageOnTop, focused: focusedNow()});
  }, [pageOnTop]);
};

/** Unit tests have no page. */
const focusedNow = () => globalThis.document?.activeElement as HTMLElement | undefined;
