import type {Page} from 'playwright-core';

/** A page that has just opened or come back takes no touch for a moment. A click waits by itself; a drag has to ask. */
export const settled = async (page: Page) => {
  const shield = page.getByTestId('touch-shield').first();
  await shield.waitFor({state: 'detached'});
};
