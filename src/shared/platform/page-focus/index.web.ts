import {useEffect, useLayoutEffect, useRef} from 'react';
import type {UseOpenedPage, UsePageFocus} from './types';

export const usePageFocus: UsePageFocus = (pageOnTop?: string) => {
  const left = useRef<{page?: string; focused?: HTMLElement}[]>([]);
  useLayoutEffect(() => {
    const place = left.current.findIndex(({page}) => page === pageOnTop);
    const [back] = place < 0 ? [] : left.current.splice(place);
    back?.focused?.focus({preventScroll: true});
    return () => void left.current.push({page: pageOnTop, focused: focusedNow()});
  }, [pageOnTop]);
  useOpenedPage(pageOnTop);
};

export const useOpenedPage: UseOpenedPage = page => {
  // biome-ignore lint/correctness/useExhaustiveDependencies: another page is told anew
  useEffect(() => {
    clearTimeout(opening);
    opening = setTimeout(tellHeading, OPENING_MS);
  }, [page]);
};

/** By then the page has its heading, and a field that focuses itself has done so. */
const OPENING_MS = 500;

let opening: ReturnType<typeof setTimeout> | undefined;

/** What surrounds all pages takes the focus under the heading's name: the next Tab leads to the first button on show. */
const tellHeading = () => {
  const app = globalThis.document?.getElementById('root'); // unit tests have no page
  const heading = Array.from(app?.querySelectorAll('h1') ?? []).find(isSeen)?.textContent;
  const focused = focusedNow();
  if (!app || !heading || heading === app.ariaLabel || (focused !== app && isSeen(focused))) return;
  app.blur(); // it may still tell the page before
  const told = {role: 'group', 'aria-label': heading, tabindex: '-1'};
  for (const [name, value] of Object.entries(told)) app.setAttribute(name, value);
  app.onblur = () => {
    for (const name of Object.keys(told)) app.removeAttribute(name);
  };
  app.onpointerdown = () => app.blur(); // the arrow keys scroll what was touched, but not from around it
  app.focus({preventScroll: true});
};

// Whoever touches the page has begun, maybe to scroll it by keys.
globalThis.document?.addEventListener('pointerdown', () => clearTimeout(opening), {capture: true});

const isSeen = (element?: Element) => Boolean(element?.getClientRects().length);

let lastButton: HTMLElement | undefined;

globalThis.document?.addEventListener('focusin', ({target}) => {
  lastButton = target instanceof HTMLButtonElement ? target : undefined;
});

/** A button that waits for an answer is disabled, and loses the focus by that: the way leads on from it all the same. */
const focusedNow = () => {
  const focused = globalThis.document?.activeElement as HTMLElement | undefined;
  return focused === globalThis.document?.body ? lastButton : focused;
};
