import type {Page} from 'playwright-core';

/** The cloud does what it is next asked at this address, and the phone never hears of it. */
export const loseAnswer = (page: Page, url: string | RegExp) =>
  page.route(
    url,
    async route => {
      await route.fetch();
      await route.abort();
    },
    {times: 1},
  );
