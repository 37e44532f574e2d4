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

let lastButton: HTMLElement | undefined;

// Unit tests have no page.
globalThis.document?.addEventListener('focusin', ({target}) => {
  lastButton = target instanceof HTMLButtonElement ? target : undefined;
});

/** A button that waits for an answer is disabled, and loses the focus by that: the way leads on from it all the same. */
const focusedNow = () => {
  const focused = globalThis.document?.activeElement as HTMLElement | undefined;
  return focused === globalThis.document?.body ? lastButton : focused;
};
