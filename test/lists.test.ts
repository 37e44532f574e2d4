/*
 * Scrolls long lists by wheel and by finger, and checks which rows get drawn and where the page
 * comes to rest. The journeys put many made-up records into the home's world before the sign-in,
 * then open a list and measure the number or the position of its rows. Much hangs on timing: the
 * fixed waits leave a list the time to move by itself, and a shorter one could let an unwanted
 * jump go unseen.
 */
import type {Page} from 'playwright-core';
import type {World} from '../home/world';
import {delayAnswer} from './delay-answer';
import {drawFinger} from './finger';
import {journey} from './journey';
import {press} from './press';
import {settled} from './settled';
import {signIn} from './sign-in';
import {until} from './until';

/**
 * A wheel turn goes to whatever lies under the pointer, so the mouse is put over the list first. A
 * negative step scrolls up.
 */
const wheel = async (page: Page, ...steps: number[]) => {
  await page.mouse.move(190, 400);
  for (const step of steps) await page.mouse.wheel(0, step);
};

journey('a list shows its rows to who scrolls on, and all of them in a tall window', async ({page, home}) => {
  // Each record is a millisecond older than the one before it, so index 0 is the newest and no two
  // dates are equal.
  home.world.cloud.history = Array.from({length: 45}, (_, index) => ({
    id: String(index),
    deviceId: 'wifiKettle',
    name: `Чай ${index}.`,
    date: new Date(Date.UTC(2027, 0, 1) - index).toISOString(),
    code: 1,
  }));
  const rows = page.getByText(/^Чай \d/);
  await signIn(page, home.world.user);
  await press(page, 'Чайник с Wi-Fi');
  await press(page, 'Настройки устройства');
  const come = await delayAnswer(page, /history/);
  await press(page, 'История');
  await settled(page);
  await page.mouse.move(190, 400);
  let isScrolling = true;
  const scrolling = (async () => {
    // Turns 0 to 9 go down by 60 and turns 10 to 19 up again, so the wheel keeps turning without
    // leaving the start of the list. It runs beside the steps below until the flag drops.
    for (let turn = 0; isScrolling; turn += 1) await page.mouse.wheel(0, turn % 20 < 10 ? 60 : -60);
  })();
  await page.waitForTimeout(600);
  await come();
  await page.waitForTimeout(1000);
  // Counted while the wheel still turns. The loop is awaited afterwards, so that no late turn
  // falls into the next part.
  const seen = await rows.count();
  isScrolling = false;
  await scrolling;
  expect(seen).toBeGreaterThanOrEqual(20);

  await press(page, 'Назад');
  await page.setViewportSize({width: 380, height: 3600});
  await press(page, 'История');
  await rows.nth(44).waitFor({timeout: 5000});
});

journey(
  'whoever scrolls on after a tab has led to its kind is not taken back there',
  async ({page, home}) => {
    const ways = {
      wheel: () => wheel(page, ...Array(10).fill(-80)),
      finger: () =>
        drawFinger(
          page,
          [300, 330, 400, 500, 600, 700].map(y => ({x: 190, y})),
        ),
    };
    await signIn(page, home.world.user);
    const takenBack: string[] = [];
    for (const [way, scrollUp] of Object.entries(ways)) {
      await press(page, 'Добавить устройство');
      await page.getByRole('tab', {name: 'Мультиварки'}).click();
      await page.waitForTimeout(600); // the list has come there, and looks whether that is the place
      await scrollUp();
      await page.waitForTimeout(1000);
      const heading = await page.getByRole('heading', {name: 'Мультиварки'}).boundingBox();
      // Ways are gathered rather than checked at once, so both are tried and a failure names them.
      // A heading without a box counts as not taken back.
      if (heading && heading.y < 300) takenBack.push(way);
      await press(page, 'Назад');
    }
    expect(takenBack).toEqual([]);
  },
);

const fillHome = ({user}: World) => {
  const [kettle] = user.devices;
  user.devices = Array.from({length: 60}, (_, index) => ({
    ...(kettle as (typeof user.devices)[0]),
    id: String(index),
    name: `Чайник ${index}.`,
    roomId: index % 2 ? 'bedroom' : 'kitchen',
  }));
};

journey('the main screen keeps its place for who comes back, and each room begins at its top', async at => {
  const {page, home} = at;
  fillHome(home.world);
  await signIn(page, home.world.user);
  const cards = page.getByRole('button', {name: /^Чайник \d/});
  const inView = () =>
    cards.evaluateAll(
      all =>
        all.filter(card => {
          const {top} = card.getBoundingClientRect();
          return top > 100 && top < window.innerHeight;
        }).length,
    );
  await page.getByText('Чайник 0.').waitFor();
  await settled(page);
  // Further rows are drawn as their place comes near.
  await until(page, async () => {
    await wheel(page, 2000);
    return (await page.getByText('Чайник 59.').count()) > 0;
  });
  for (const step of [-300, 300, -300]) {
    await wheel(page, step);
    await page.waitForTimeout(40); // the page is still being scrolled when it is left
    // A click at a point doesn't wait for its target to hold still, as one on a locator would.
    await page.mouse.click(80, 400);
    await page.getByRole('button', {name: 'Назад'}).waitFor();
    await page.waitForTimeout(300);
    await press(page, 'Назад');
    await settled(page);
    expect(await inView()).toBeGreaterThan(4);
  }
  await page.getByRole('tab', {name: 'Спальня'}).click();
  await settled(page);
  expect((await cards.first().boundingBox())?.y).toBeGreaterThan(0);
});
