import type {Page} from 'playwright-core';

/** From now on time passes for the page only when it is told to, however busy the machine is. What was due happens first. */
export const pauseClock = async (page: Page) =>
  page.clock.pauseAt(await page.evaluate(() => Date.now() + 1000));
