import type {Page} from 'playwright-core';

/** Waits until the page says so. The screens below the one on top may say the same, unseen. */
export const says = (page: Page, text: string) =>
  page.getByText(text, {exact: true}).filter({visible: true}).last().waitFor();
