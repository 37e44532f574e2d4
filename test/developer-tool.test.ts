/*
 * Opens a developer tool by a link, lets it replace an answer of the cloud, and closes it again.
 * What the app shows tells where its rooms came from: "Гостиная" from the mock, "Кухня" from the
 * world behind the test. A changed setting is followed by a reload, after which the app asks anew.
 */
import type {Page} from 'playwright-core';
import {journey} from './journey';
import {says} from './says';
import {signIn} from './sign-in';

const handle = (page: Page) => page.getByLabel('Wendrake', {exact: true});

/**
 * Drags the handle from its middle to the left at the same height, then opens the tool by its
 * name.
 */
const pullIn = async (page: Page) => {
  const {x, y, width, height} = (await handle(page).boundingBox()) ?? {x: 0, y: 0, width: 0, height: 0};
  await page.mouse.move(x + width / 2, y + height / 2);
  await page.mouse.down();
  await page.mouse.move(100, y + height / 2, {steps: 5});
  await page.mouse.up();
  expect((await handle(page).boundingBox())?.y).toBe(y); // at hand for the next time
  await page.getByText('Wendrake', {exact: true}).click();
};

/** The same operation stands under each deployment. */
const openRooms = async (page: Page) => {
  await page.getByPlaceholder('Search').fill('/v1/rooms');
  await page.getByRole('button', {name: 'get /v1/rooms', exact: true}).first().click();
};

journey('the developer tool changes what the app asks, and leaves no trace', async ({page, home}) => {
  const {user, phone} = home.world;
  const {url} = home;
  await signIn(page, user);
  await says(page, 'Кухня');
  // Counting doesn't wait, so this comes after a text that proves the app has loaded.
  expect(await handle(page).count()).toBe(0);

  phone.openLink('hestral://wendrake/open');
  await pullIn(page);
  await openRooms(page);
  const control = (role: 'switch' | 'radio' | 'button', name: string) =>
    page.getByRole(role, {name, exact: true}).first();
  await control('switch', 'Use mock server').click();
  await control('radio', '200').click();
  await control('radio', 'example-1').click();
  await control('button', 'Headers').click();
  await control('button', 'Add').click();
  await page.getByLabel('Name', {exact: true}).fill('X-Tester');
  await page.getByLabel('Value', {exact: true}).fill('Anna');
  await control('button', 'Create').click();
  await page.getByLabel('X-Tester').first().waitFor();

  // Listens before the reload, or the request could be gone before anyone waits for it.
  const mocked = page.waitForRequest(`${url}/mock/v1/rooms?__dynamic=false`);
  await page.reload();
  // Header names arrive in lower case, so "X-Tester" is looked up as "x-tester". The prefer header
  // carries the example and the code chosen above.
  expect((await mocked).headers()).toMatchObject({
    authorization: 'Bearer mock',
    prefer: 'example=example-1,code=200',
    'x-tester': 'Anna',
  });
  await says(page, 'Гостиная');

  await pullIn(page);
  await openRooms(page);
  // This switch ends the mocking without undoing the choices made beneath it, and the rooms come
  // from the world again.
  await control('switch', 'Interceptor enabled').click();
  await control('radio', 'stage').click();
  await page.reload();
  await page.getByText('Гостиная').waitFor({state: 'detached'});
  await says(page, 'Кухня');
  await pullIn(page);
  // The chosen deployment has outlived the reload. It is set back to "prod" before the tool is
  // closed.
  expect(await control('radio', 'stage').getAttribute('aria-checked')).toBe('true');
  await control('radio', 'prod').click();

  phone.openLink('hestral://wendrake/close');
  await handle(page).waitFor({state: 'detached'});
  await page.getByRole('button', {name: 'Настройки'}).click();
  await says(page, 'Настройка комнат');
});
