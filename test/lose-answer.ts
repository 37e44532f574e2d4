import type {Page} from 'playwright-core';

/** The cloud does what it is next told to do at this address, and the phone never hears of it. */
export const loseAnswer = (page: Page, url: string | RegExp) => {
  let isLost = false;
  return page.route(url, async route => {
    if (isLost || route.request().method() === 'GET') return route.fallback();
    isLost = true;
    await route.fetch();
    await route.abort();
  });
};
