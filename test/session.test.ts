/*
 * Covers how long a sign-in lasts: over reloads, expired tokens, several tabs, lost storage and a
 * cloud in trouble. The journeys disturb the simulated cloud or the browser's storage and then
 * look for one of two signs, a kettle on the main screen or the button for signing in. Where the
 * number of requests matters, cloud.asked is emptied right before the step that is measured.
 */
import type {Page} from 'playwright-core';
import {journey} from './journey';
import {openTab} from './open-tab';
import {press} from './press';
import {signIn} from './sign-in';

const devices = (page: Page) => page.getByRole('button', {name: /^Чайник/}).first();
const signInButton = (page: Page) => page.getByRole('button', {name: 'Войти', exact: true});
const tryLater = 'Произошла ошибка, повторите позже.';

journey('whoever signed in still is after a reload, and when the tokens expire', async ({page, home}) => {
  const {cloud, user} = home.world;
  await signIn(page, user);
  await devices(page).waitFor();

  cloud.expireTokens();
  cloud.asked.length = 0;
  // Accepts only a good answer, since the first question still carries the expired token and is
  // refused.
  const listed = page.waitForResponse(response => response.url().endsWith('/v1/devices') && response.ok());
  await page.reload();
  await listed;
  expect(cloud.asked.filter(request => request === 'POST /v1/refresh')).toHaveLength(1);
  // One question that was refused and one after the renewal; a third would mean that the app
  // repeats itself.
  expect(cloud.asked.filter(request => request === 'GET /v1/devices')).toHaveLength(2);
});

journey('two tabs renew their tokens once, and follow each other out and in', async ({page, home}) => {
  const {cloud, user, users, phone} = home.world;
  // A copy of the user with another number and no devices, so that the main screen alone tells
  // which of the two is signed in.
  const newcomer = {...user, phoneNumber: '79990000003', devices: []};
  users.push(newcomer);
  phone.change({remoteConfig: {is_notifications_available_v2: true}});
  await page.reload();
  await signIn(page, user);
  await press(page, 'Разрешить');
  await devices(page).waitFor();
  const other = await openTab(page);
  await devices(other).waitFor();

  cloud.expireTokens();
  cloud.asked.length = 0;
  const rooms = (tab: Page) =>
    tab.waitForResponse(response => response.url().endsWith('/v1/rooms') && response.ok());
  // For each tab the wait is set up before its reload begins. Both tabs then start at about the
  // same time with expired tokens, and have to agree on who renews them.
  await Promise.all([page, other].flatMap(tab => [rooms(tab), tab.reload()]));
  // Two would mean that each tab had renewed the tokens on its own.
  expect(cloud.asked.filter(request => request === 'POST /v1/refresh')).toHaveLength(1);

  await press(other, 'Настройки');
  await press(other, 'Выход из аккаунта');
  await press(other, 'Выйти');
  await signInButton(page).waitFor();
  await signInButton(other).waitFor();
  // The token that came with the permission must go with the user, or the phone would still get
  // that user's messages.
  expect(phone.pushToken).toBeNull();
  // Emptied first, so that nothing left from the last sign-in mixes with the newcomer's number.
  await other.getByRole('textbox', {name: 'Номер телефона'}).fill('');
  await signIn(other, newcomer);
  // Nobody has touched this tab since its reload: it follows the other one, and shows the
  // newcomer's empty list.
  await page.getByText('Добавьте свое первое устройство').waitFor();
});

journey('the app starts beside a page that was left in the middle of reading the secrets', async at => {
  const {page, home} = at;
  await signIn(page, home.world.user);
  await devices(page).waitFor();
  await page.evaluate(() => {
    const {secretsDatabase} = globalThis as unknown as {secretsDatabase: Promise<IDBDatabase>};
    return secretsDatabase.then(database => {
      const secrets = database.transaction('secrets', 'readonly').objectStore('secrets');
      // Every answer asks for the next one. An IndexedDB transaction ends once it has no more
      // requests, so this one stays open, and whoever wants to write to the same store has to wait
      // for it.
      const goOnReading = () => {
        secrets.get('TOKEN_ACCESS').onsuccess = goOnReading;
      };
      goOnReading();
    });
  });
  // The new tab must get through its start although the first one never lets go of the store.
  await devices(await openTab(page)).waitFor();
});

journey('whoever clears the data of the site, or has no room for it, can sign in all the same', async at => {
  const {page, home} = at;
  const {cloud, user} = home.world;
  await signIn(page, user);
  await devices(page).waitFor();
  // Clearing a site's data from outside goes through Chromium's own protocol, so this journey
  // needs that browser.
  const tools = await page.context().newCDPSession(page);
  await tools.send('Storage.clearDataForOrigin', {origin: home.url, storageTypes: 'all'});
  // Not reloaded: the open page itself has to notice that its data is gone.
  await signInButton(page).waitFor();
  await signIn(page, user);
  await devices(page).waitFor();
  await page.reload();
  await devices(page).waitFor();

  await press(page, 'Настройки');
  await press(page, 'Выход из аккаунта');
  await press(page, 'Выйти');
  await signInButton(page).waitFor();
  await page.evaluate(() => {
    const {put} = IDBObjectStore.prototype;
    // The write first reports success and is then undone with its transaction, so code that trusts
    // the request alone believes it was stored. It has to be a function of its own and not an
    // arrow, because this is the store that put was called on.
    IDBObjectStore.prototype.put = function (...values) {
      const request = put.apply(this, values);
      request.addEventListener('success', () => this.transaction.abort()); // as on a full disk
      return request;
    };
  });
  await page.getByRole('textbox', {name: 'Номер телефона'}).fill('');
  await signIn(page, user);
  cloud.expireTokens();
  // The expired tokens have to be renewed although nothing could be stored. There is no reload in
  // between, as that would also remove the changed put.
  await press(page, 'Чайник(?! с)');
  await page.getByText('Готов к работе').filter({visible: true}).waitFor();
});

journey('new tokens that come after signing out let nobody in', async ({page, home}) => {
  const {cloud, user} = home.world;
  await signIn(page, user);
  await devices(page).waitFor();

  let release = () => {};
  const held = new Promise<void>(done => {
    release = done;
  });
  // Any renewal waits here until release is called, however often the app asks.
  await page.route('**/v1/refresh', route => held.then(() => route.continue()));
  cloud.expireTokens();
  // Signing out must come after the renewal has left; otherwise there would be no answer on its
  // way to arrive too late.
  await page.waitForRequest('**/v1/refresh');
  await press(page, 'Настройки');
  await press(page, 'Выход из аккаунта');
  await press(page, 'Выйти');
  await signInButton(page).waitFor();

  const renewed = page.waitForResponse('**/v1/refresh');
  release();
  // Waits for the whole body, so that the page has received the new tokens before it is reloaded.
  // Had it kept them, the reload would lead to the main screen instead of the sign-in.
  await (await renewed).finished();
  await page.reload();
  await signInButton(page).waitFor();
});

journey(
  'a cloud in trouble gives one clear message, and serves again when it is back',
  async ({page, home}) => {
    const {cloud, user} = home.world;
    // Types the number key by key and without its first digit.
    await page.getByRole('textbox', {name: 'Номер телефона'}).pressSequentially(user.phoneNumber.slice(1));
    await page.getByPlaceholder('Пароль', {exact: true}).fill(user.password);
    await page.getByRole('checkbox').click();

    // A refusal, a page of HTML with status 200 and a cloud that is down must all end in the same
    // message. The last one stays in force until it is lifted, so it can't stand before the
    // others.
    const troubles = [
      () => cloud.answerNext('POST /v1/login', 401),
      () => cloud.answerNext('POST /v1/login', 200, '<h1>Sign in to the hotel</h1>'),
      () => {
        cloud.isDown = true;
      },
    ];
    for (const trouble of troubles) {
      trouble();
      await signInButton(page).click();
      await page.getByText(tryLater).waitFor();
      expect(await page.getByText(tryLater).count()).toBe(1);
      // The message has to be gone before the next round, or that round would find the old one and
      // pass at once.
      await page.getByText(tryLater).waitFor({state: 'detached'});
    }
    cloud.isDown = false;
    await signInButton(page).click();
    await devices(page).waitFor();
  },
);

journey('who signs in again while a gateway still hangs sees what it answers now', async at => {
  const {page, home} = at;
  const {cloud, user} = home.world;
  for (const device of user.devices) device.managedByGateway = true;
  // The gateway hangs for 20,000, far longer than the 7000 waited on the kettle's page, so its
  // first answers are still due when the user signs out.
  cloud.gatewayTakes = () => 20_000;
  await signIn(page, user);
  await press(page, 'Чайник(?! с)');
  await page.waitForTimeout(7000); // it is asked twice
  await press(page, 'Назад');
  await press(page, 'Настройки');
  await press(page, 'Выход из аккаунта');
  await press(page, 'Выйти');
  await signInButton(page).waitFor();
  cloud.gatewayTakes = () => 0;
  await page.getByRole('textbox', {name: 'Номер телефона'}).fill('');
  await signIn(page, user);
  await press(page, 'Чайник(?! с)');
  // The short limit matters: an app that went on waiting for the hanging question would not get
  // its answer in these 3 seconds, so the text has to come from a new one.
  await page.getByText('Готов к работе').filter({visible: true}).waitFor({timeout: 3000});
});
