/*
 * Uses the pages of a feeder and a fountain as a finger, a keyboard or a second phone would, and
 * compares what they show with the state that the simulated platform holds. The objects from
 * stateOf are live: a journey fetches one once and polls it until a change made on the page has
 * arrived. Faults, loss of reach and delays are set on the platform's side, mostly after the page
 * has loaded, so that the app has to notice them while it is open. Journeys about plans begin with
 * the plans already listed.
 */
import type {Page} from 'playwright-core';
import type {User} from '../home/user';
import {drawFinger, tap} from './finger';
import {journey} from './journey';
import {press, readAndPress} from './press';
import {says} from './says';
import {settled} from './settled';
import {signIn} from './sign-in';
import {swipeOpen} from './swipe-away';
import {until} from './until';

/**
 * Months count from 0, so this is 9 January 2027, a Saturday. A new plan begins with this hour,
 * and the next feeding is called today's or tomorrow's by it.
 */
const SATURDAY_EVENING = new Date(2027, 0, 9, 20, 0);

/** Of a wheel in a low window, in pixels. */
const THREE_ROWS = 120;

journey('a feeder of two trays feeds by hand, and by a plan that is made on a Saturday evening', async at => {
  const {page, home} = at;
  const {tuya, user} = home.world;
  const feeder = tuya.stateOf('feeder');
  await signIn(page, user);
  await page.getByText('Кормушка', {exact: true}).click();
  await says(page, 'Работает от сети');
  // Fixes what the page reads as the time, while its timers go on running.
  await page.clock.setFixedTime(SATURDAY_EVENING);

  await page.getByRole('radio', {name: '2 лоток'}).click();
  await page.getByRole('radio', {name: '4', exact: true}).click();
  // The fault is never taken back in this journey. Once tapped away, its notice must not return
  // when the feeder comes back into reach, which the count of 0 below checks.
  tuya.change('feeder', {fault: 'food_jam'});
  await says(page, 'Пищевой джем');
  await page.getByText('Выбор лотка и режима кормления').click();
  await page.getByText('Пищевой джем').waitFor({state: 'detached'});
  tuya.setOnline('feeder', false);
  await says(page, 'Устройство недоступно');
  tuya.setOnline('feeder', true);
  await press(page, 'Покормить');
  // The second press comes 320 ms after the first, and still must not feed again; the single entry
  // in the record at the end proves it.
  await page.waitForTimeout(320);
  await press(page, 'Покормить'); // a double tap feeds once
  await until(page, () => feeder.feed_report2 === 4);
  await says(page, 'Завтра в 09:30');
  expect(await page.getByText('Пищевой джем').count()).toBe(0);

  await press(page, 'План кормления');
  await press(page, 'Добавить');
  const hours = page.getByRole('slider', {name: 'Час'});
  await hours.waitFor();
  await page.setViewportSize({width: 800, height: 360}); // held sideways, it still has room for a finger that scrolls
  // The wheel takes its low form only some time after the window has changed, so its place is
  // measured after that and once the page has settled.
  await until(page, async () => (await hours.boundingBox())?.height === THREE_ROWS);
  await settled(page);
  const placeOfHours = async () => (await hours.boundingBox())?.y ?? 0;
  const before = await placeOfHours();
  // The finger goes 80 pixels up in the middle of the window, which is 800 wide. The page has to
  // scroll with it, so the wheel's top ends higher than before.
  const upFromTheDays = [240, 220, 200, 180, 160].map(y => ({x: 400, y}));
  await drawFinger(page, upFromTheDays);
  await until(page, async () => (await placeOfHours()) < before);
  await page.setViewportSize({width: 380, height: 800});
  // One hour up from 20:00 gives the 21:00 expected below.
  await hours.press('ArrowUp');
  await page.getByRole('checkbox', {name: 'по выходным'}).click();
  // The feeder's own page has radios named by a number too, so the last one in the document is
  // taken.
  await page.getByRole('radio', {name: '3', exact: true}).last().click();
  await page.getByRole('button', {name: 'Сохранить'}).dblclick();
  await says(page, '21:00');
  await press(page, 'Назад');
  // The new plan now comes before tomorrow's 09:30, as it is Saturday and the plan holds for
  // weekends.
  await says(page, 'Сегодня в 21:00');
  expect(feeder.meal_plan).toBe('7c080002010103091e030001031500030401'); // saved once

  await press(page, 'Запись кормления');
  await says(page, 'Кормление лоток 2\nКоличество порций: 4');
  expect(await page.getByText('Количество порций').count()).toBe(1);
});

journey('plans that are switched and deleted in a row all reach the feeder', async ({page, home}) => {
  const {tuya, user} = home.world;
  const feeder = tuya.stateOf('feeder');
  await signIn(page, user);
  await page.getByText('Кормушка', {exact: true}).click();
  await press(page, 'План кормления');
  // Nothing is awaited between the two switches, so the second change must build on the first and
  // not on the plans as they were loaded.
  await page.getByRole('switch', {name: '08:00'}).click();
  await page.getByRole('switch', {name: '09:30'}).click();
  await until(page, () => feeder.meal_plan === '7c080002010003091e030000');

  // A press held for 700 ms brings up the checkboxes. It does not count the plan it falls on, so
  // ticking 09:30 makes 1 chosen and not 2.
  await page.getByText('08:00').click({delay: 700});
  await page.getByRole('checkbox', {name: '09:30'}).click();
  await says(page, 'Выбрано: 1');
  await press(page, 'Удалить');
  await until(page, () => feeder.meal_plan === '7c0800020100');
});

/**
 * Returns once 09:30 is listed, so that callers can measure or change plans at once.
 */
const openPlans = async (page: Page, user: User) => {
  await signIn(page, user);
  await page.getByText('Кормушка', {exact: true}).click();
  await press(page, 'План кормления');
  await says(page, '09:30');
};

/**
 * Leaves the hour and the portions as the page proposes them, and does not wait for the plan to
 * arrive at the feeder.
 */
const addPlan = async (page: Page, days: string) => {
  await readAndPress(page, 'Добавить');
  await page.getByRole('checkbox', {name: days}).click();
  await press(page, 'Сохранить');
};

journey('a plan is open while the keyboard is at its deletion; an open one closes by a tap', async at => {
  const {page, home} = at;
  await openPlans(page, home.world.user);
  const plan = page.getByText('09:30', {exact: true});
  // An opened plan slides to the left, so the place of its text tells its state: more than 100
  // pixels left of the start is open, exactly the start is closed.
  const left = async () => (await plan.boundingBox())?.x ?? 0;
  const closed = await left();
  const hasOpened = async () => (await left()) < closed - 100;

  await plan.click({trial: true}); // once the page takes touches
  await page.getByRole('button', {name: 'Удалить'}).last().focus();
  await until(page, hasOpened);
  await page.keyboard.press('Tab');
  await until(page, async () => (await left()) === closed);

  await swipeOpen(page, '09:30');
  await until(page, hasOpened);
  const {y} = (await plan.boundingBox()) ?? {y: 0};
  // A single point is a tap without a way. It lands on the open plan's row and has to close it.
  await drawFinger(page, [{x: 60, y}]);
  await plan.click({trial: true}); // once it has closed
  expect(await left()).toBe(closed);
});

journey('an hour stays where the finger has rested, and is saved by a tap that follows a throw', async at => {
  const {page, home} = at;
  await openPlans(page, home.world.user);
  await readAndPress(page, 'Добавить');
  await page.getByRole('checkbox', {name: 'по будням'}).click();
  const hour = page.getByRole('slider', {name: 'Час'});
  const {x, y} = (await hour.boundingBox()) ?? {x: 0, y: 0};
  const now = async () => Number(await hour.getAttribute('aria-valuenow'));
  const before = await now();
  // Beyond 12 the wheel is turned back, otherwise on, so that two hours are always left to go: 15
  // becomes 13, and 9 becomes 11.
  const isLate = before > 12; // there is no way on behind the last hour, nor before the first
  // After the first 2 pixels the finger goes 80 more. Three rows are 120 pixels high, one is 40,
  // so that makes the two hours expected below.
  const way = [0, 2, 42, 82].map(further => ({x: x + 20, y: y + (isLate ? 60 + further : 142 - further)}));
  await drawFinger(page, way, 200);
  await until(page, async () => (await now()) !== before);
  const rested = await now();
  expect(Math.abs(rested - before)).toBe(2);

  // The same way without the rest throws the wheel, so how far it goes is not foretold: the hour
  // is read from the slider and then looked for in the list.
  await drawFinger(page, way);
  await until(page, async () => (await now()) !== rested);
  // The slider tells a bare number and the list shows two digits: 9 becomes 09.
  const thrown = String(await now()).padStart(2, '0');
  const minutes = await page.getByRole('slider', {name: 'Минуты'}).getAttribute('aria-valuetext');
  await tap(page, page.getByRole('button', {name: 'Сохранить'}));
  await says(page, `${thrown}:${minutes}`);
});

journey('a plan that is saved leaves alone what the other phone did meanwhile', async at => {
  const {page, home, openPhone} = at;
  const feeder = home.world.tuya.stateOf('feeder');
  const other = await openPhone();
  for (const phone of [page, other]) {
    await phone.clock.setFixedTime(SATURDAY_EVENING);
    await openPlans(phone, home.world.user);
  }
  // This phone has its change of the hour open and unsaved while the other one works on the same
  // plans.
  await page.getByText('09:30', {exact: true}).click();
  await page.getByRole('slider', {name: 'Час'}).press('ArrowUp');

  await other.getByText('09:30', {exact: true}).click();
  await other.getByRole('radio', {name: '4', exact: true}).last().click();
  await press(other, 'Сохранить');
  // The open form takes over the portions from the other phone, though its own hour has been
  // changed already.
  await page.getByRole('radio', {name: '4', exact: true, checked: true}).last().waitFor();
  await other.getByRole('switch', {name: '09:30'}).click();
  await addPlan(other, 'по будням');
  await says(other, '20:00');
  await other.getByText('08:00', {exact: true}).click({delay: 700});
  await other.getByRole('checkbox', {name: '08:00'}).click();
  await press(other, 'Удалить');
  await until(page, () => feeder.meal_plan === '03091e0400007c1400020101');

  await press(page, 'Сохранить');
  await says(other, '10:30');
  // Just one character differs from the value awaited before the saving, so nothing the other
  // phone did was undone.
  expect(feeder.meal_plan).toBe('030a1e0400007c1400020101');

  for (const phone of [page, other]) await phone.getByText('10:30', {exact: true}).click();
  await other.getByRole('slider', {name: 'Час'}).press('ArrowUp');
  await press(other, 'Сохранить');
  // The hour was not touched on this phone since the plan was opened again, so it follows the
  // other one from 10 to 11.
  await page.getByRole('slider', {name: 'Час'}).and(page.locator('[aria-valuetext="11"]')).waitFor();
});

journey('the plans of a feeder that is out of reach are not waited for for ever', async ({page, home}) => {
  const {tuya, user} = home.world;
  await openPlans(page, user);
  tuya.setOnline('feeder', false);
  await says(page, 'Не удалось загрузить данные');
  tuya.setOnline('feeder', true);
  await says(page, '09:30');
});

journey('of two plans that are added while the platform is slow none is lost', async ({page, home}) => {
  const {tuya, user} = home.world;
  await page.clock.setFixedTime(SATURDAY_EVENING);
  await openPlans(page, user);
  // Set after the plans have loaded, so that only the adding is slow.
  tuya.delay = 3000;
  await addPlan(page, 'по будням');
  await says(page, '20:00');
  await addPlan(page, 'по выходным');
  // The end of the value must hold both additions, in the order they were made.
  await until(page, () => /7c1400020101031400020101$/.test(String(tuya.stateOf('feeder').meal_plan)));
});

journey('a fountain changes its mode, is out of reach, and counts the days anew', async ({page, home}) => {
  const {tuya, user} = home.world;
  const fountain = tuya.stateOf('fountain');
  delete fountain.water_level; // not every fountain tells it
  await signIn(page, user);
  await page.getByText('Поилка', {exact: true}).click();
  await says(page, 'Фильтр - 50 %');
  await page.getByRole('slider', {name: 'Режим подачи воды'}).press('ArrowRight');
  await until(page, () => fountain.work_mode === 'intermittent');

  tuya.setOnline('fountain', false);
  await says(page, 'Устройство недоступно');
  tuya.setOnline('fountain', true);
  await says(page, 'Работает от сети');
  await readAndPress(page, 'Сбросить: до замены фильтра');
  // Looked for within the dialog, because the button that opened it has a name that begins with
  // the same word.
  await page.getByRole('alertdialog').getByRole('button', {name: 'Сбросить'}).click();
  await says(page, 'Фильтр - 100 %');

  const told = page.getByText('Насос заблокирован');
  // The fault is cleared in between, so the second one is new and must be told again.
  for (const _ of ['once', 'and again']) {
    tuya.change('fountain', {fault: 'pump_blocked'});
    await told.waitFor();
    tuya.change('fountain', {fault: ''});
    await page.getByText('Фильтр - 100 %').click();
    await told.waitFor({state: 'detached'});
  }
  tuya.change('fountain', {water_level: 'empty', filter_life: 0});
  await says(page, 'Фильтр - 0 %');
  await says(page, 'Отсутствует вода');
});
