import type {Page} from 'playwright-core';

/** A browser without a window never says by itself whether its page is in front. */
const show = (page: Page, visibility: 'hidden' | 'visible') =>
  page.evaluate(value => {
    Object.defineProperty(document, 'visibilityState', {value, configurable: true});
    document.dispatchEvent(new Event('visibilitychange'));
  }, visibility);

/** Into the pocket, or below another app. */
export const putAway = (page: Page) => show(page, 'hidden');

export const comeBack = (page: Page) => show(page, 'visible');
