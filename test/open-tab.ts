import type {Page} from 'playwright-core';

/** Another tab of the same browser, which runs the app over the same storage. */
export const openTab = async (page: Page) => {
  const opened = page.waitForEvent('popup');
  await page.evaluate(() => void window.open(location.href));
  return opened;
};
