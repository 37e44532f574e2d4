/*
 * Opens pages while the cloud refuses to be read, and checks that they offer to try again instead
 * of waiting or claiming that there is nothing. Both journeys steer the refusal through one
 * object: its flag decides request by request, so the cloud can recover and fail again while a
 * page stays open.
 */
import type {Page} from 'playwright-core';
import {cloudPages, signInWithLittle} from './cloud-pages';
import {journey} from './journey';
import {press} from './press';
import {says} from './says';
import {signIn} from './sign-in';

/** A cloud that reads to nobody while it refuses. */
const refusing = async (page: Page, status: number) => {
  const cloud = {refuses: true};
  // Only reading is refused. Other methods fall through to the next handler or the network, which
  // is why somebody can still sign in while the flag is up.
  await page.route(/\/v1\//, route =>
    cloud.refuses && route.request().method() === 'GET'
      ? route.fulfill({status, json: {code: 'No'}})
      : route.fallback(),
  );
  return cloud;
};

journey(
  'no page waits for what the cloud refuses to tell: it says so, and asks again when somebody wants it',
  async at => {
    const {page} = at;
    await signInWithLittle(at);
    const cloud = await refusing(page, 403);
    await page.reload();
    // Each entry pairs the buttons that lead to a page with a text that the page shows once it is
    // answered. The way back takes one press for every button of the way there.
    for (const [way, answered] of cloudPages) {
      for (const name of way) await press(page, name);
      await page.getByRole('button', {name: 'Повторить'}).last().waitFor();
      cloud.refuses = false;
      await press(page, 'Повторить');
      await says(page, answered);
      cloud.refuses = true; // before the main screen, which reads what the next page shows
      for (const _ of way) await press(page, 'Назад');
    }
  },
);

journey('whoever has no list of devices can still do all that needs none', async ({page, home}) => {
  const {phone, user} = home.world;
  phone.change({remoteConfig: {is_share_devices_available_v2: true}});
  await page.reload();
  const cloud = await refusing(page, 422);
  await signIn(page, user);
  await press(page, 'Настройки');
  await press(page, 'Поделиться устройствами');
  await press(page, 'Повторить'); // nobody knows that there are none
  await press(page, 'Назад');
  await press(page, 'Настройки профиля');
  await press(page, 'Удалить аккаунт');
  await press(page, 'Отмена');
  await press(page, 'Назад');
  // Set up before the press, because the answer may come as soon as the main screen is back.
  const askedOnReturn = page.waitForResponse('**/v1/devices');
  await press(page, 'Назад');
  await askedOnReturn;
  // Counted only after the refusal has arrived, since before that the text would be missing
  // anyway. An unknown list must not be shown as an empty one.
  expect(await page.getByText('Добавьте свое первое устройство').count()).toBe(0);
  cloud.refuses = false;
  await press(page, 'Повторить');
  await says(page, 'Кофеварка');
});
