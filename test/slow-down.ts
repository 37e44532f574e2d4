import {setTimeout} from 'node:timers/promises';
import type {Page} from 'playwright-core';

export const SLOW_MS = 1500;

/** The cloud does at once what a person sends, and is late to say so. */
export const slowDown = (page: Page) =>
  page.route(/\/v1\//, async route => {
    if (route.request().method() === 'GET') return route.continue();
    const response = await route.fetch();
    await setTimeout(SLOW_MS);
    await route.fulfill({response});
  });
