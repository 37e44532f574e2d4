/*
 * Takes an iron through switching off, moving and losing the phone, and compares the page with the
 * simulated iron.
 */
import {journey} from './journey';
import {press, readAndPress} from './press';
import {says} from './says';
import {signIn} from './sign-in';
import {until} from './until';

journey('an iron is turned off from afar, and goes off by itself when it loses the phone', async at => {
  const {page, home} = at;
  const {user, iron} = home.world;
  await signIn(page, user);
  await press(page, 'Утюг');
  await readAndPress(page, 'Выключить');
  await says(page, 'Для включения устройства измените его положение');
  expect(iron.iron.state).toBe(0);

  // The page can't switch the iron on, it only asks to move it, so the journey does that itself.
  iron.move('LEFT');
  await says(page, 'Включено');
  await page.getByRole('switch', {name: 'Безопасный режим'}).click();
  await until(page, () => iron.iron.isSafeMode);
  iron.isInReach = false;
  await says(page, 'Недоступен');
  iron.isInReach = true;
  await readAndPress(page, 'Переподключиться');
  await says(page, 'Выключено');
});
