/*
 * Leads a waffle maker through its programs, once under a gateway and once from a delayed start to
 * the record in the cloud. The page is driven by presses, while the time of the appliance moves
 * only when a journey passes it on, and each phase is awaited on the page before the next jump.
 */
import {chooseProgram, setField} from './cook';
import {journey} from './journey';
import {press, readAndPress} from './press';
import {says} from './says';
import {signIn} from './sign-in';

const MINUTE = 60_000;

journey('while a gateway has it started, the program can not be changed', async at => {
  const {page, home} = at;
  const {user, multiBaker} = home.world;
  // Set before the sign-in, so that the app gets the devices with this mark from the beginning.
  for (const device of user.devices) device.managedByGateway = true;
  await signIn(page, user);
  await press(page, 'Вафельница');
  await chooseProgram(at, 'Вафли');
  await press(page, 'Установить программу');
  await press(page, 'Включить');
  await page.getByText('Программа', {exact: true}).last().click();
  await says(page, 'Разогревается');
  expect(multiBaker.program).toMatchObject({program: 1});
  await page.getByText('Вафли').waitFor();
});

journey('a multi-baker heats up, waits for the dough, bakes, and tells the cloud', async at => {
  const {page, home} = at;
  const {user, multiBaker, clock, cloud} = home.world;
  await signIn(page, user);
  await press(page, 'Вафельница');
  await chooseProgram(at, 'Вафли');
  await setField(at, 'Время приготовления', '8 мин');
  await page.getByRole('switch', {name: 'Автоподогрев'}).click();
  await press(page, 'Установить программу');
  await press(page, 'Отсрочка старта');
  await press(page, 'Установить');
  await press(page, 'Включить');
  await says(page, 'Запустится через');
  expect(multiBaker.program).toMatchObject({program: 1, timeSet: 8, isHeating: true, preHeat: false});

  // An hour uses up the delay that was accepted as offered.
  clock.pass(60 * MINUTE);
  await says(page, 'Разогревается');
  clock.pass(3 * MINUTE);
  await says(page, 'Ожидание');
  await readAndPress(page, 'Продолжить');
  await says(page, 'Готовка');
  // The eight minutes chosen above. They count from the moment baking goes on, not from the start,
  // since the baker has waited for the dough in between.
  clock.pass(8 * MINUTE);
  await page.waitForResponse(/programs\/finish/);
  await readAndPress(page, 'Выключить');
  await says(page, 'Готов к работе');
  expect(cloud.history).toMatchObject([{deviceId: 'multiBaker', name: 'Вафли'}]);
});
