import type {Locator, Page} from 'playwright-core';
import {journey} from './journey';
import {signIn} from './sign-in';
import {until} from './until';

const button = (page: Page, name: string) => page.getByRole('button', {name: new RegExp(`^${name}`)}).last();

const enter = async (page: Page, target: Locator) => {
  await target.focus();
  await page.keyboard.press('Enter');
};

journey('whoever goes back by keyboard is where the way led on', async ({page, home}) => {
  const isFocused = (target: Locator) =>
    until(page, () => target.evaluate(element => element === document.activeElement));
  const consent = page.getByRole('link', {name: 'обработку персональных данных'});
  await enter(page, consent);
  await enter(page, button(page, 'Назад'));
  await isFocused(consent);

  await signIn(page, home.world.user);
  const way = ['Настройки', 'Настройка комнат', 'Кухня'].map(name => button(page, name));
  for (const row of way) await enter(page, row);
  for (const row of way.reverse()) {
    await enter(page, button(page, 'Назад'));
    await isFocused(row);
  }
});
