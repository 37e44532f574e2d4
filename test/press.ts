import type {Page} from 'playwright-core';

/** A row's name begins with its title. The screens below the one on top are still in the page. */
const button = (page: Page, name: string) => page.getByRole('button', {name: new RegExp(`^${name}`)}).last();

export const press = (page: Page, name: string) => button(page, name).click();

/** So long after a press, the next one on the same button is meant for what it says then. */
export const READING_MS = 600;

/** For a button that has just changed its meaning: it ignores whoever has not had the time to read it. */
export const readAndPress = async (page: Page, name: string) => {
  await read(page, name);
  await press(page, name);
};

export const read = async (page: Page, name: string) => {
  await button(page, name).waitFor(); // it may take its time to change
  await page.waitForTimeout(READING_MS);
};

/**
 * Of the device's card on the main screen. It changes with the appliance, and wants to be read too. A finger that comes
 * down just beside it means it all the same, not the card.
 */
export const pressPower = async (page: Page, name: string) => {
  await page.waitForTimeout(READING_MS);
  await page.getByRole('switch', {name: `Питание: ${name}`}).click({position: {x: -5, y: 16}});
};
