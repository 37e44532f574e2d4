import type {Page} from 'playwright-core';

/** A row's name begins with its title. The screens below the one on top are still in the page. */
export const press = (page: Page, name: string) =>
  page
    .getByRole('button', {name: new RegExp(`^${name}`)})
    .last()
    .click();
