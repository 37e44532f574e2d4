import type {Page} from 'playwright-core';
import {until} from './until';

/** A browser without a window never says by itself whether its page is in front. */
const show = (page: Page, visibility: 'hidden' | 'visible') =>
  page.evaluate(value => {
    Object.defineProperty(document, 'visibilityState', {value, configurable: true});
    document.dispatchEvent(new Event('visibilitychange'));
  }, visibility);

/** Into the pocket, or below another app. */
export const putAway = (page: Page) => show(page, 'hidden');

export const comeBack = (page: Page) => show(page, 'visible');

/** At another app, for as long as it takes to let the appliance go. */
export const lookAway = async (page: Page, appliance: {phone?: unknown}) => {
  await putAway(page);
  await until(page, () => appliance.phone === undefined);
  await comeBack(page);
  await until(page, () => appliance.phone !== undefined);
};
