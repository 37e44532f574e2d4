/*
 * Two journeys press the buttons of the window robot's page and compare what the home's world then
 * holds. The first reads the robot's program, then changes its status and reach to see the page's
 * text follow. The second puts a recorder in front of `write`, so that it can check the number and
 * order of the commands.
 */
import {POWER_LOSS, WORKS} from '../home/appliances/window-robot';
import {journey} from './journey';
import {press, readAndPress} from './press';
import {says} from './says';
import {signIn} from './sign-in';
import {until} from './until';

const LEFT = 6;
const RIGHT = 7;
const PAUSE = 8;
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
  // The program begun with "Слева направо" was not stopped while the robot was out of reach, so
  // the page must offer to switch it off again.
  await says(page, 'Выключить');
  await readAndPress(page, 'Выключить');
  await says(page, 'Готов к работе');
});

journey('a direction that is tapped twice is sent once, and the last one holds', async ({page, home}) => {
  const {user, windowRobot} = home.world;
  const {write} = windowRobot;
  const told: (number | undefined)[] = [];
  // Notes the third item of the second argument, then passes the message on, so that the robot
  // still acts on it.
  windowRobot.write = (...message) => {
    told.push(message[1][2]);
    write(...message);
  };
  await signIn(page, user);
  await press(page, 'Мойщик окон');
  const arrow = (name: string) => page.getByRole('button', {name, exact: true});
  await arrow('Влево').dblclick({delay: 50});
  await until(page, () => windowRobot.robot.program === LEFT);
  // A second sending could come late: without this wait the list might be compared before it
  // arrives.
  await page.waitForTimeout(600);
  expect(told).toEqual([PAUSE, LEFT]);

  // Three taps add three pairs to the two entries already noted: 2 + 6 = 8.
  for (const name of ['Вправо', 'Влево', 'Вправо']) await arrow(name).click();
  await until(page, () => told.length === 8);
  expect(told.slice(2)).toEqual([PAUSE, RIGHT, PAUSE, LEFT, PAUSE, RIGHT]);

  // y counts from the button's top edge, so -38 lies above it; `force` skips the check that the
  // button itself would receive the click.
  const onTheRing = {x: 25, y: -38}; // beside the arrow
  await arrow('Влево').click({position: onTheRing, force: true});
  await until(page, () => told.length === 10);
  expect(told.slice(8)).toEqual([PAUSE, LEFT]);
});
