import type {Page} from 'playwright-core';
import {press} from './press';
import {settled} from './settled';

/** Draws a row to the left until it opens, and presses what lies under it. */
export const swipeAway = async (page: Page, name: string) => {
  await swipeOpen(page, name);
  await press(page, 'Удалить');
};

export const swipeOpen = async (page: Page, name: string) => {
  await settled(page);
  const box = await page.getByText(name, {exact: true}).filter({visible: true}).last().boundingBox();
  const [x, y] = [(box?.x ?? 0) + 250, (box?.y ?? 0) + 5];
  await page.mouse.move(x, y);
  await page.mouse.down();
  await page.mouse.move(x - 200, y, {steps: 10});
  await page.mouse.up();
};
