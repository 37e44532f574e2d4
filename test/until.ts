import type {Page} from 'playwright-core';

/** Waits for what the page does not show: something of the home, or of the phone's storage. */
export const until = async (page: Page, holds: () => boolean | Promise<boolean>) => {
  for (let tries = 0; !(await holds()); tries += 1) {
    if (tries === 100) throw new Error(`Never came true: ${holds}`);
    await page.waitForTimeout(50);
  }
};
