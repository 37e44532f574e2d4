import type {Page} from 'playwright-core';

/** From now on the device list comes only when the function that this gives is called, which waits until the app has it. */
export const holdBackList = async (page: Page) => {
  let list = () => {};
  const isDue = new Promise<void>(done => {
    list = done;
  });
  await page.route(/v1.devices$/, async route => {
    await isDue;
    await route.continue();
  });
  return async () => {
    const answered = page.waitForResponse(/v1.devices.configuration/); // asked for once there is a new list
    list();
    await answered;
  };
};
