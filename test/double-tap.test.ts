/*
 * Taps twice at one spot with the raw mouse and checks that the second tap does nothing on
 * whatever the first has brought there. `doubleTap` brings its target into view, lets the page
 * settle and measures it; `tapTwice` then works with bare coordinates, and serves alone where the
 * spot was worked out beforehand. Journeys repeat this for the pauses in `PAUSES`, so each round
 * has to end where the next can begin. One journey checks the opposite: separate taps on a kettle
 * must not be swallowed.
 */
import type {Locator, Page} from 'playwright-core';
import {STANDBY} from '../home/appliances/kettle-body';
import {journey} from './journey';
import {pauseClock} from './pause-clock';
import {press, READING_MS} from './press';
import {says} from './says';
import {fillScenario, openScenarios} from './scenarios';
import {settled} from './settled';
import {signIn} from './sign-in';
import {until} from './until';

/** Two taps of one finger: the second comes down wherever the first has led. */
const doubleTap = async (page: Page, target: Locator, pause: number) => {
  // Scrolling and settling come before measuring: a target that still moves would be missed by
  // taps at fixed coordinates.
  await target.scrollIntoViewIfNeeded();
  await settled(page);
  await tapTwice(page, await middleOf(target), pause);
};

/**
 * The mouse clicks a point, not an element, so nothing checks what lies there at the second tap.
 * The page's clock is paused in between and moved on by exactly `pause`: with 80, its timers see
 * 80 ms however long the loading really took.
 */
const tapTwice = async (page: Page, {x, y}: {x: number; y: number}, pause: number) => {
  await pauseClock(page);
  await page.mouse.click(x, y);
  await page.waitForTimeout(pause); // what the first tap leads to has to load
  await page.clock.runFor(pause);
  await page.mouse.click(x, y);
  await page.clock.resume();
};

const middleOf = async (target: Locator) => {
  // A target without a box gives the point 0, 0. Otherwise, with x 20 and width 100, the middle
  // lies at 70.
  const {x = 0, y = 0, width = 0, height = 0} = (await target.boundingBox()) ?? {};
  return {x: x + width / 2, y: y + height / 2};
};

/**
 * Milliseconds between the two taps, from a hasty double tap to a slow one.
 */
const PAUSES = [80, 160, 320];

journey("a double tap on a card opens the appliance's page, and gives no order there", async at => {
  const {page, home} = at;
  const {user, tuya} = home.world;
  const orders: string[] = [];
  page.on('request', request => {
    if (request.method() === 'POST' && request.url().includes('/commands/')) orders.push(request.url());
  });
  await signIn(page, user);
  // A copy of the values as they are now; the state itself goes on changing. A key that both have
  // is taken from the humidifier.
  const before = {...tuya.stateOf('feeder'), ...tuya.stateOf('humidifier')};
  for (const name of ['Мультиварка', 'Чайник с Wi-Fi', 'Увлажнитель', 'Кормушка']) {
    for (const pause of PAUSES) {
      const card = page.getByText(name, {exact: true}).first();
      // So that the finger comes down where the page has its button.
      await card.evaluate(element => element.scrollIntoView({block: 'end'}));
      // The card is in view already, so `doubleTap` leaves it at the lower edge.
      await doubleTap(page, card, pause);
      // Also proves that the first tap has opened the page, as there would be nothing to go back
      // from otherwise.
      await press(page, 'Назад');
    }
  }
  expect(orders).toEqual([]);
  expect({...tuya.stateOf('feeder'), ...tuya.stateOf('humidifier')}).toEqual(before);
});

journey('a double tap on "Добавить" plans no feeding', async ({page, home}) => {
  const {user, tuya} = home.world;
  const feeder = tuya.stateOf('feeder');
  await signIn(page, user);
  await press(page, 'Кормушка');
  await press(page, 'План кормления');
  // The plan must have arrived before it is kept for the comparison.
  await says(page, '08:00');
  const plan = feeder.meal_plan;
  for (const pause of PAUSES) {
    await doubleTap(page, page.getByRole('button', {name: 'Добавить'}).last(), pause);
    await says(page, 'Сохранить');
    await press(page, 'Назад');
  }
  expect(feeder.meal_plan).toBe(plan);
});

journey('a double tap on "Установить" presses nothing of the page below', async ({page, home}) => {
  await signIn(page, home.world.user);
  await press(page, 'Очиститель воздуха');
  await press(page, 'Настройки устройства');
  for (const pause of PAUSES) {
    await press(page, 'Таймер отключения');
    await press(page, 'Время до выключения');
    await page.getByRole('radio', {name: '4 часа'}).click();
    // The options have to be gone before the next button is measured and tapped.
    await page.getByRole('radio').first().waitFor({state: 'detached'});
    await doubleTap(page, page.getByRole('button', {name: 'Установить'}).last(), pause);
    await says(page, 'Удалить устройство');
    // The absence below is read at once, so a question that is just opening must get the time to
    // appear.
    await settled(page);
    expect(await page.getByRole('alertdialog').count()).toBe(0);
  }
});

journey('a double tap on what has been cooked asks whether to delete it, and deletes nothing', async at => {
  const {page, home} = at;
  const {user, cloud} = home.world;
  const date = new Date().toISOString();
  cloud.history = Array.from('12345678', id => ({id, deviceId: 'wifiKettle', name: 'Чай', date, code: 1}));
  await signIn(page, user);
  await press(page, 'Чайник с Wi-Fi');
  await press(page, 'Настройки устройства');
  await press(page, 'История');
  // Opens the question once, only to learn where its button lies. It is closed again before the
  // taps begin.
  await press(page, 'Чай');
  // The finger comes down on the entry that lies where the question has its button.
  const place = await middleOf(page.getByRole('button', {name: 'Удалить', exact: true}));
  await press(page, 'Отмена');
  for (const pause of PAUSES) {
    await tapTwice(page, place, pause);
    // Needs the question to be open: a second tap that had pressed 'Удалить' would leave nothing
    // to cancel.
    await press(page, 'Отмена');
  }
  expect(cloud.history).toHaveLength(8);
});

journey('a double tap opens the options of a field, or takes one, and no more', async ({page, home}) => {
  await signIn(page, home.world.user);
  await openScenarios(page);
  await fillScenario(page);
  for (const pause of PAUSES) {
    // The second tap comes down on the options just opened, and must not take one or close them.
    await doubleTap(page, page.getByRole('button', {name: /^Влажная уборка/}), pause);
    // It lies over the button that adds the scenario.
    await doubleTap(page, page.getByRole('radio', {name: 'Высокая'}), pause);
    await page.getByRole('dialog').waitFor({state: 'detached'});
  }
  await press(page, 'Назад');
  // Had a second tap reached the button below, there would be a scenario now.
  await says(page, 'У вас пока что нет сценариев уборки');
});

journey('a double tap that deletes a notification does not open the next', async ({page, home}) => {
  const {user, phone} = home.world;
  const createDate = new Date().toISOString();
  // Four notifications for three pauses: each round deletes the first, and '4' remains.
  user.inbox = Array.from('1234', id => ({id, title: `№ ${id}`, content: '', isRead: false, createDate}));
  phone.settings.remoteConfig = {is_notifications_available_v2: true};
  await page.reload();
  await signIn(page, user);
  await press(page, 'Разрешить');
  await press(page, 'Уведомления');
  for (const pause of PAUSES) {
    const {length} = user.inbox;
    await settled(page);
    const {y} = await middleOf(page.getByText(`№ ${user.inbox[0]?.id}`).last());
    await page.mouse.move(330, y);
    await page.mouse.down();
    // Moves in ten steps, so that the page sees a drag of 200 pixels to the left and not a jump.
    await page.mouse.move(130, y, {steps: 10});
    await page.mouse.up();
    await page.waitForTimeout(500); // the row opens
    // Near the right edge, where the drag has uncovered the button. Once the row is gone, the next
    // one can move up under the same point.
    await tapTwice(page, {x: 335, y}, pause);
    await until(page, () => user.inbox.length < length);
  }
  await page.waitForTimeout(500);
  // Arrays must match in length too, so exactly one may be left, and unread.
  expect(user.inbox).toMatchObject([{id: '4', isRead: false}]);
});

journey('a double tap switches the humidifier once, and opens no timer', async ({page, home}) => {
  const {tuya, user} = home.world;
  const humidifier = tuya.stateOf('humidifier');
  await signIn(page, user);
  await press(page, 'Увлажнитель');
  for (const pause of PAUSES) {
    for (const [name, isOn] of [
      ['Включить', true],
      ['Выключить', false],
    ] as const) {
      // Searched anew in each round, as the button's name changes with the state.
      const button = page.getByRole('button', {name: new RegExp(`^${name}`)}).last();
      await button.waitFor();
      await settled(page);
      const {x, y, width, height} = (await button.boundingBox()) ?? {x: 0, y: 0, width: 0, height: 0};
      // At the right end of the start comes the timer.
      await tapTwice(page, {x: x + width - 20, y: y + height / 2}, pause);
      await page.waitForTimeout(READING_MS);
      // Two orders would cancel each other out: after 'Включить' the switch would be false again.
      expect(humidifier.switch).toBe(isOn);
      expect(await page.getByText('Время до выключения').count()).toBe(0);
    }
  }
});

journey('who has started a kettle and taps until it stops is heard', async ({page, home}) => {
  const {user, kettle} = home.world;
  await signIn(page, user);
  await press(page, 'Чайник(?! с)');
  await press(page, 'Включить');
  await says(page, 'Нагревает');
  for (let taps = 0; taps < 4; taps += 1) {
    // The pattern fits both 'Включить' and 'Выключить', so each tap hits the button whichever it
    // shows at that moment.
    await page.getByRole('button', {name: /^В(ы)?ключить/}).click();
    await page.waitForTimeout(200);
  }
  await until(page, () => kettle.water.state === STANDBY);
});

journey('a double tap on a kind of appliances shows that kind, not its neighbour', async ({page, home}) => {
  await signIn(page, home.world.user);
  for (const pause of PAUSES) {
    await press(page, 'Добавить устройство');
    await doubleTap(page, page.getByRole('tab', {name: 'Кофеварки'}), pause);
    // Gives a wrong switch to the neighbour time to show, which an immediate check could miss.
    await page.waitForTimeout(500);
    await page.getByRole('tab', {name: 'Кофеварки', selected: true}).waitFor({timeout: 1000});
    await press(page, 'Назад');
  }
});
