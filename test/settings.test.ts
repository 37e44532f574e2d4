/*
 * Walks the settings screens in a browser: themes, signing out, notifications and the profile. The
 * journeys sign in through the form, press controls by their Russian labels, and compare the page
 * with what home.world holds. What the page does not print is read inside the browser: one helper
 * takes a computed style, the other the keys of an IndexedDB database.
 */
import type {Locator, Page} from 'playwright-core';
import {journey} from './journey';
import {press} from './press';
import {signIn} from './sign-in';
import {until} from './until';

journey('somebody tries the themes, stays with the dark one and signs out for good', async ({page, home}) => {
  const {cloud, user} = home.world;
  await signIn(page, user);
  await press(page, 'Настройки');
  await press(page, 'Настройки приложения');
  await press(page, 'Тема приложения');

  // The colour is read only once the row reports itself checked, so a click that changed nothing
  // fails here and not in the comparison. The value is the browser's computed form, such as
  // rgb(26, 26, 26).
  const choose = async (name: string) => {
    await page.getByRole('radio', {name}).click();
    await page.getByRole('radio', {name, checked: true}).waitFor();
    return page.getByRole('radio', {name}).evaluate(row => getComputedStyle(row).backgroundColor);
  };
  expect(await choose('Тёмная')).toBe('rgb(26, 26, 26)');
  expect(await choose('Светлая')).toBe('rgb(255, 255, 255)');
  // Dark is chosen again because the light theme was the last one tried, and the colour expected
  // of the alert below belongs to the dark one.
  await choose('Тёмная');

  await press(page, 'Назад');
  await press(page, 'Назад');
  await press(page, 'Выход из аккаунта');
  const alert = page.getByRole('alertdialog');
  expect(await colour(alert, 'backgroundColor')).toBe('rgb(51, 51, 51)');
  const [stay, leave] = await Promise.all(
    ['Отмена', 'Выйти'].map(name => colour(alert.getByRole('button', {name}), 'color')),
  );
  expect(leave).not.toBe(stay);
  // The wait begins before the press, since an answer that came earlier would be missed. Its
  // status is looked at once the sign-in button is back.
  const answer = page.waitForResponse(/logout/);
  await press(page, 'Выйти');
  await page.getByRole('button', {name: 'Войти', exact: true}).waitFor();
  // The cloud ends a session only under its own bearer.
  expect((await answer).status()).toBe(200);
  expect(cloud.sessions).toEqual([]);

  // After a reload the app has only what the browser stored, so the sign-in button proves that no
  // session is restored from there.
  await page.reload();
  await page.getByRole('button', {name: 'Войти', exact: true}).waitFor();
});

journey(
  'whoever signs out leaves no secret behind, though the app was started anew',
  async ({page, home}) => {
    await signIn(page, home.world.user);
    await page.getByText('Мой дом').waitFor();
    // This look also puts WIFI_PASSWORD into the store. PAIR_TOKENS must be there already, or the
    // empty store at the end would prove less.
    expect(await secretNames(page, 'WIFI_PASSWORD')).toContain('PAIR_TOKENS');
    await page.reload();

    await press(page, 'Настройки');
    await press(page, 'Выход из аккаунта');
    await press(page, 'Выйти');
    // No name is passed here: a look that added one would refill the store each time, and the list
    // would never be empty.
    await until(page, async () => (await secretNames(page)).length === 0);
  },
);

/**
 * The property's name travels as an argument, because the function runs in the page and can not
 * see the variables of the test.
 */
const colour = (element: Locator, part: 'color' | 'backgroundColor') =>
  element.evaluate((shown, of) => getComputedStyle(shown)[of], part);

/** What the browser's stand-in for the phone's secure storage holds, with one more if it is named. */
const secretNames = (page: Page, added?: string) =>
  page.evaluate(
    name =>
      new Promise<unknown[]>(done => {
        const opening = indexedDB.open('secrets');
        opening.onsuccess = () => {
          // The transaction is readwrite for the sake of the optional put. Requests of one
          // transaction run in order, so the keys listed next include the name just added.
          const secrets = opening.result.transaction('secrets', 'readwrite').objectStore('secrets');
          if (name) secrets.put('secret', name);
          const names = secrets.getAllKeys();
          names.onsuccess = () => done(names.result);
        };
      }),
    added,
  );

journey('a new user allows notifications, and later does without the advertising', async ({page, home}) => {
  const {cloud, phone, user} = home.world;
  phone.change({remoteConfig: {is_notifications_available_v2: true}, missing: ['notifications']});
  // The app starts anew after the phone was changed, so it meets the flag and the missing
  // permission from its first moment.
  await page.reload();
  await signIn(page, user);
  await press(page, 'Разрешить');

  await press(page, 'Настройки');
  await press(page, 'Настройки приложения');
  await press(page, 'Уведомления');
  await page.getByRole('switch', {name: 'PUSH-УВЕДОМЛЕНИЯ', checked: true}).waitFor();
  // Equality with one pair asks for two things: the token belongs to this user, and no second
  // token was registered.
  expect([...cloud.pushTokens]).toEqual([[phone.pushToken, user]]);

  await page.getByRole('checkbox', {name: 'Рекламные уведомления'}).click();
  // Listening starts after the checkbox and before the confirmation, so the PUT that is caught is
  // the one that follows the press. Its body must hold the changed field and nothing else.
  const change = page.waitForRequest(request => request.method() === 'PUT');
  await press(page, 'Да');
  await page.getByRole('checkbox', {name: 'Рекламные уведомления', checked: false}).waitFor();
  expect((await change).postDataJSON()).toEqual({isMarketingNotificationEnabled: false});
});

journey('a profile that can not be read is not overwritten, and comes by itself', async ({page, home}) => {
  const {cloud, user} = home.world;
  const name = page.getByRole('textbox', {name: 'Имя', exact: true});
  await signIn(page, user);
  await press(page, 'Настройки');
  await page.clock.install();
  cloud.isDown = true;
  await press(page, 'Настройки профиля');
  // Each look moves the page's clock on by a second, so that pauses between attempts cost no real
  // time. As until looks 101 times at most, the error has some 101 seconds of page time to appear.
  await until(page, async () => {
    await page.clock.fastForward(1000);
    return (await page.getByText('Произошла ошибка, повторите позже.').count()) > 0;
  });
  // Without a name field there is no empty form that could be saved over the real profile.
  expect(await name.count()).toBe(0);

  cloud.isDown = false;
  // Nothing is pressed here: within twenty seconds of page time the screen has to ask again on its
  // own and fill the field.
  await page.clock.fastForward(20_000);
  await name.waitFor();
  expect(await name.inputValue()).toBe('Анна');
});
