/*
 * Orders coffee in the evening and checks that it is brewed in the morning. Two clocks are at
 * work: the browser's is fixed with page.clock and tells the app the hour, while clock.pass moves
 * the world in which the machine runs. The hours passed must therefore be reckoned from the time
 * given to the page.
 */
import {journey} from './journey';
import {press, readAndPress} from './press';
import {says} from './says';
import {signIn} from './sign-in';
import {until} from './until';

const MINUTE = 60_000;
const HOUR = 60 * MINUTE;

journey('coffee that was ordered in the evening is ready in the morning', async ({page, home}) => {
  const {user, coffeeMaker, clock, cloud} = home.world;
  // Stops short of starting, because the first order is meant to fail and the second to succeed.
  const orderCoffee = async () => {
    await press(page, 'Отсрочка старта');
    await press(page, 'Время старта');
    await page.getByLabel('Время', {exact: true}).locator('input').fill('06:45');
    await press(page, 'OK');
  };
  await page.clock.setFixedTime(new Date(2027, 0, 15, 22, 0));
  await signIn(page, user);
  await press(page, 'Кофеварка');
  await orderCoffee();

  // Somebody has pulled the plug.
  coffeeMaker.isInReach = false;
  await press(page, 'Запустить');
  await says(page, 'Произошла ошибка, повторите позже.');
  await press(page, 'Назад');
  await says(page, 'Недоступна');
  coffeeMaker.isInReach = true;
  await readAndPress(page, 'Переподключиться');

  await orderCoffee();
  await press(page, 'Запустить');
  await says(page, '6:45');
  expect(coffeeMaker.machine).toMatchObject({isDelayedStart: true, isAroma: true, isSound: false});

  // From 22:00 this leads to 6:00, three quarters of an hour too early for coffee. The next hour
  // leads to 7:00, past the 6:45 that was ordered.
  clock.pass(8 * HOUR);
  expect(coffeeMaker.carryOut?.('GetFullProgram', {})).toMatchObject({
    currentTimeHours: 6,
    isDelayedStart: true,
  });
  clock.pass(HOUR);
  await says(page, 'Варим кофе');
  clock.pass(MINUTE);
  // The history is checked right below, so the report of the finished program must have been
  // answered first.
  await page.waitForResponse(/programs\/finish/);
  await says(page, 'Готова к работе');
  expect(cloud.history).toMatchObject([{deviceId: 'coffeeMaker', name: 'Кофе'}]);
});

journey('neither a power cut nor a look from abroad delays coffee that a gateway orders', async at => {
  const {page, home, openPhone} = at;
  const {user, coffeeMaker, clock} = home.world;
  for (const device of user.devices) device.managedByGateway = true;
  await page.clock.setFixedTime(new Date(2027, 0, 15, 22, 0));
  await signIn(page, user);
  await press(page, 'Кофеварка');
  // Waits until the machine has been told the hour. Otherwise that could happen after the reset
  // below and hide the power cut.
  await until(page, () => coffeeMaker.carryOut?.('GetFullProgram', {})?.currentTimeHours === 22);
  coffeeMaker.carryOut?.('SetCurrentTime', {currentTimeHours: 0, currentTimeMinutes: 0});
  await press(page, 'Отсрочка старта');
  await press(page, 'Время старта');
  await page.getByLabel('Время', {exact: true}).locator('input').fill('06:45');
  await press(page, 'OK');
  await press(page, 'Запустить');
  await says(page, '6:45');

  const abroad = await openPhone();
  // Four hours behind the first phone. If opening the page set the machine's clock to this hour,
  // the coffee would be four hours late.
  await abroad.clock.setFixedTime(new Date(2027, 0, 15, 18, 0));
  await signIn(abroad, user);
  await press(abroad, 'Кофеварка');
  await says(abroad, '6:45');
  // Leaves time for a mistaken setting of the clock to arrive before the night goes by.
  await abroad.waitForTimeout(500);

  // 22:00 and 8.5 hours make 6:30, still before the start; the half hour after that leads to 7:00.
  clock.pass(8.5 * HOUR);
  expect(coffeeMaker.carryOut?.('GetFullProgram', {})).toMatchObject({isDelayedStart: true});
  clock.pass(HOUR / 2);
  await says(page, 'Варим кофе');
});
