import type {Page} from 'playwright-core';

/** Waits until a button shows that its press was heard: soon, however long the answer takes. */
export const isBusy = (page: Page, name: string, within = 500) =>
  page
    .getByRole('button', {name: new RegExp(`^${name}`)})
    .and(page.locator('[aria-busy=true]'))
    .waitFor({timeout: within});
