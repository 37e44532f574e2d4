/*
 * Drives the humidifier from two sides, by presses on the page and by changes in the `tuya` of the
 * home, and checks that they end in agreement. `change` and `setOnline` act while the page is
 * open, so it has to follow without a reload. Journeys wait for 'Готов к работе' before they
 * listen, count or drag.
 */
import {listen} from './heard';
import {journey} from './journey';
import {onDial} from './on-dial';
import {press, readAndPress} from './press';
import {says} from './says';
import {settled} from './settled';
import {signIn} from './sign-in';
import {until} from './until';

journey(
  'a humidifier obeys, runs dry, and shows nothing old while it is out of reach',
  async ({page, home}) => {
    const {tuya, user} = home.world;
    await signIn(page, user);
    await page.getByText('Увлажнитель', {exact: true}).click();
    await press(page, 'Включить');
    await says(page, 'Увлажняет');

    await press(page, 'Программа');
    await page.getByRole('radio', {name: /^Ночная/}).click();
    await press(page, 'Выбрать');
    await says(page, 'Ночная');
    await page.getByRole('switch', {name: 'Ионизация'}).click();
    await page.getByRole('switch', {name: 'Ионизация', checked: true}).waitFor();

    tuya.change('humidifier', {fault: 1});
    await says(page, 'Нет воды');
    await says(page, 'Недостаточно воды в устройстве! Долейте воды в увлажнитель');

    tuya.setOnline('humidifier', false);
    await says(page, 'Устройство недоступно');
    // Out of reach, the page must drop the chosen 'Ночная' and show the default; the choice
    // returns with the connection.
    await says(page, 'Стандартная');
    tuya.change('humidifier', {fault: 0});
    tuya.setOnline('humidifier', true);
    await says(page, 'Ночная');
    await readAndPress(page, 'Выключить');
    await says(page, 'Готов к работе');
  },
);

journey('whoever sees nothing hears of a fault and of a lost humidifier, once', async ({page, home}) => {
  const {tuya, user} = home.world;
  await signIn(page, user);
  await page.getByText('Увлажнитель', {exact: true}).click();
  await says(page, 'Готов к работе');
  // Begins once the page is ready, so that only what is announced from here on is heard.
  const heard = await listen(page);
  tuya.change('humidifier', {fault: 1});
  await says(page, 'Недостаточно воды в устройстве! Долейте воды в увлажнитель');
  tuya.setOnline('humidifier', false);
  await says(page, 'Устройство недоступно');
  // Sorted, as the order doesn't matter; a text heard twice would still fail the comparison.
  expect(heard.sort()).toEqual([
    'Недостаточно воды в устройстве! Долейте воды в увлажнитель',
    'Нет воды',
    'Устройство недоступно',
  ]);
});

journey('each of some quick presses on plus counts, however late the humidifier answers', async at => {
  const {page, home} = at;
  const {tuya, user} = home.world;
  const humidifier = tuya.stateOf('humidifier');
  await signIn(page, user);
  await page.getByText('Увлажнитель', {exact: true}).click();
  await says(page, 'Готов к работе');
  tuya.delay = 1000;
  for (let presses = 0; presses < 5; presses += 1) {
    await press(page, 'Увеличить');
    await page.waitForTimeout(60);
  }
  // Reached only if all five presses count: each must build on the one before, not on the state
  // last reported.
  await until(page, () => humidifier.humidity_set === 75);
});

journey('a humidity that is being chosen is not lost to an older choice that comes meanwhile', async at => {
  const {page, home} = at;
  const {tuya, user} = home.world;
  const humidifier = tuya.stateOf('humidifier');
  await signIn(page, user);
  await page.getByText('Увлажнитель', {exact: true}).click();
  await says(page, 'Готов к работе');
  await settled(page);
  const pointAt = await onDial(page);
  const [from, to] = [pointAt(50), pointAt(40)];
  await page.mouse.move(from.x, from.y);
  await page.mouse.down();
  await page.mouse.move(to.x, to.y, {steps: 10});
  // Comes while the button is still held down, so the page has both a foreign 75 and an unfinished
  // choice; 40 must win.
  tuya.change('humidifier', {humidity_set: 75});
  await page.waitForTimeout(1000); // in which the dial would turn there
  await page.mouse.up();
  await until(page, () => humidifier.humidity_set === 40);
});
