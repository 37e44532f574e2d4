import type {Page} from 'playwright-core';

/** The cloud answers what it is next asked at this address at once, and the answer comes when the function is called. */
export const delayAnswer = async (page: Page, url: string | RegExp) => {
  let come = () => {};
  const isDue = new Promise<void>(done => {
    come = done;
  });
  await page.route(
    url,
    async route => {
      const response = await route.fetch();
      await isDue;
      await route.fulfill({response});
    },
    {times: 1},
  );
  return async () => {
    come();
    await page.waitForTimeout(300);
  };
};
