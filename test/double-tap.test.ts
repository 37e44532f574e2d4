import type {Locator, Page} from 'playwright-core';
import {journey} from './journey';
import {press} from './press';
import {says} from './says';
import {signIn} from './sign-in';

/** Two taps of one finger: the second comes down wherever the first has led. */
const doubleTap = async (page: Page, target: Locator, pause: number) => {
  const {x = 0, y = 0, width = 0, height = 0} = (await target.boundingBox()) ?? {};
  for (const wait of [pause, 0]) {
    await page.mouse.click(x + width / 2, y + height / 2);
    await page.waitForTimeout(wait);
  }
};

const PAUSES = [80, 160, 320];

journey("a double tap on a card opens the appliance's page, and gives no order there", async at => {
  const {page, home} = at;
  const {user, tuya, wifiKettle} = home.world;
  await signIn(page, user);
  const orders: string[] = [];
  page.on('request', request => request.method() === 'POST' && orders.push(request.url()));
  for (const name of ['Кормушка', 'Увлажнитель', 'Чайник с Wi-Fi', 'Мультиварка']) {
    for (const pause of PAUSES) {
      // Wherever the finger comes down: the page's buttons stand at many heights.
      await page.getByText(name, {exact: true}).scrollIntoViewIfNeeded();
      await doubleTap(page, page.getByText(name, {exact: true}), pause);
      await press(page, 'Назад');
    }
  }
  expect(orders.filter(url => url.includes('/commands/'))).toEqual([]);
  expect(tuya.stateOf('feeder').feed_report1).toBeUndefined();
  expect(wifiKettle.read().state).toBe(1);
});
