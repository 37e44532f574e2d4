import type {Page} from 'playwright-core';
import {press} from './press';

/** Picks an option of a form's row, and waits until the options have gone. */
export const choose = async (page: Page, row: string, option: string) => {
  await press(page, row);
  await page.getByRole('radio', {name: option, exact: true}).click();
  await page.getByRole('dialog').waitFor({state: 'detached'});
};
