import {POWER_LOSS, WORKS} from '../home/appliances/window-robot';
import {journey} from './journey';
import {press, readAndPress} from './press';
import {says} from './says';
import {signIn} from './sign-in';

const LEFT = 6;
const DOWN_FROM_THE_LEFT = 2;

journey('a window robot is steered and stopped, and says when it can not go on', async ({page, home}) => {
  const {user, windowRobot} = home.world;
  const {robot} = windowRobot;
  await signIn(page, user);
  await press(page, 'Мойщик окон');
  await press(page, 'Влево');
  await says(page, 'Выключить');
  expect(robot.program).toBe(LEFT);
  await readAndPress(page, 'Выключить');
  await says(page, 'Готов к работе');

  await press(page, 'Слева направо');
  await says(page, 'Включено');
  expect(robot.program).toBe(DOWN_FROM_THE_LEFT);
  robot.status = POWER_LOSS;
  await says(page, 'Потеря питания. Проверьте робота, чтобы возобновить программу.');
  robot.status = WORKS;

  windowRobot.isInReach = false;
  await says(page, 'Недоступно');
  windowRobot.isInReach = true;
  await readAndPress(page, 'Переподключиться');
  await says(page, 'Выключить');
  await readAndPress(page, 'Выключить');
  await says(page, 'Готов к работе');
});
