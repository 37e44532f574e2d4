/*
 * Walks through the app with the keyboard and checks which element has the focus after each change
 * of page. `enter` focuses a control and presses Enter, and `isFocused` polls until the focus has
 * arrived, since it moves only once the page has changed. The journeys cover the way back, a
 * button that was disabled meanwhile, and pages that announce themselves by focusing their
 * heading.
 */
import type {Locator, Page} from 'playwright-core';
import {journey} from './journey';
import {signIn} from './sign-in';
import {until} from './until';

/**
 * The pattern is tied to the start only, so a label may go on after the name. Where several match,
 * the last in the document is taken.
 */
const button = (page: Page, name: string) => page.getByRole('button', {name: new RegExp(`^${name}`)}).last();

const enter = async (page: Page, target: Locator) => {
  await target.focus();
  await page.keyboard.press('Enter');
};

const isFocused = (page: Page, target: Locator) =>
  until(page, () => target.evaluate(element => element === document.activeElement));

journey('whoever goes back by keyboard is where the way led on', async ({page, home}) => {
  const consent = page.getByRole('link', {name: 'обработку персональных данных'});
  await enter(page, consent);
  await enter(page, button(page, 'Назад'));
  await isFocused(page, consent);

  await signIn(page, home.world.user);
  // Locators look for their element only when used, so the rows can be named before their pages
  // are open.
  const way = ['Настройки', 'Настройка комнат', 'Кухня'].map(name => button(page, name));
  for (const row of way) await enter(page, row);
  // Backwards, since each «Назад» must return the focus to the row that opened the page just left.
  for (const row of way.reverse()) {
    await enter(page, button(page, 'Назад'));
    await isFocused(page, row);
  }
});

journey('so is whoever had to wait for the way to open', async ({page}) => {
  await enter(page, button(page, 'Регистрация'));
  await page.getByRole('textbox', {name: 'Номер телефона'}).last().pressSequentially('9990000001');
  await page.getByRole('checkbox').last().press(' ');
  const next = button(page, 'Далее');
  await enter(page, next); // it is disabled until the cloud answers
  await page.getByText('Введите код из СМС').waitFor();
  await enter(page, button(page, 'Назад'));
  // A disabled button loses the focus, so here the page has to remember it in another way than by
  // what was focused last.
  await isFocused(page, next);
});

journey(
  'a page that opens is told by its heading, unless something there has the focus',
  async ({page, home}) => {
    const {user, newKettle} = home.world;
    const told = (name: string) => isFocused(page, page.getByRole('group', {name, exact: true}));
    await signIn(page, user);
    await told('Мой дом');
    await button(page, 'Настройки').click();
    await told('Настройки');
    await page.keyboard.press('Tab');
    await isFocused(page, button(page, 'Назад'));
    await page.keyboard.press('Enter');
    await page.waitForTimeout(1000); // in which the page would take the focus
    // The way back was taken by key, so the focus belongs to the row that led on, not to the
    // heading.
    await isFocused(page, button(page, 'Настройки'));
    await page.keyboard.press('Enter');
    await page.getByRole('heading', {name: 'Настройки', exact: true}).waitFor();
    await page.mouse.click(5, 400); // the arrow keys scroll what was touched
    await page.waitForTimeout(1000);
    expect(await page.getByRole('group', {name: 'Настройки', exact: true}).count()).toBe(0);
    await button(page, 'Назад').click();

    await button(page, 'Добавить устройство').click();
    await page.getByPlaceholder('Искать устройство').fill('a310');
    await button(page, 'Чайник').click();
    await button(page, 'Продолжить').click();
    await button(page, 'Чайник').waitFor();
    // Out of reach only after the search has found it, so that connecting fails and not the
    // search.
    newKettle.isInReach = false;
    await button(page, 'Чайник').click();
    await told('Не удалось подключиться к устройству');
  },
);
