/*
 * Cooks with a simulated oven through the app's pages, while each journey also moves the world
 * behind them: the clock, the oven's panel and reach, or the pace of its gateway. What the page
 * says is checked against what the oven, the cloud or the phone holds. Devices are put behind the
 * gateway before signing in, and a program is chosen before it is set and started.
 */
import {chooseProgram, setField} from './cook';
import {journey} from './journey';
import {press, readAndPress} from './press';
import {says} from './says';
import {signIn} from './sign-in';
import {until} from './until';

const MINUTE = 60_000;

journey('fish gets more time while it is in the oven, and the phone tells when it is ready', async at => {
  const {page, home} = at;
  const {user, oven, clock, cloud, phone} = home.world;
  // Set before the reload, so that the app finds it while starting.
  phone.settings.remoteConfig = {is_notifications_available_v2: true};
  await page.reload();
  await signIn(page, user);
  await press(page, 'Разрешить');
  await press(page, 'Духовка');
  await chooseProgram(at, 'Запекание');
  await press(page, 'Рыба');
  await until(page, () => oven.food.program === 2);
  await press(page, 'Установить программу');
  await says(page, '45 мин');
  await readAndPress(page, 'Включить');
  await says(page, 'Разогревается');
  // Only 20 of these 25 minutes come off the cooking time, as 45 - 20 leaves 0:25; the oven was
  // still warming up when they began.
  clock.pass(25 * MINUTE);
  await says(page, '0:25');
  // Counts from the world's clock, anew at each call. While no notice is scheduled the first entry
  // is undefined, so the waits below simply go on.
  const minutesToNotice = () =>
    phone.notifications.scheduled.map(({due}) => Math.round((due - clock.now()) / MINUTE));
  await until(page, () => minutesToNotice()[0] === 25);

  await press(page, 'Программа');
  await setField(at, 'Время приготовления', '1 час');
  await press(page, 'Изменить');
  // The hour replaces the 45 minutes and the 20 already cooked stay counted: 60 - 20 = 40. The
  // scheduled notice has to move along.
  await says(page, '0:40');
  await until(page, () => minutesToNotice()[0] === 40);

  oven.isInReach = false;
  await says(page, 'Выключено');
  oven.isInReach = true;
  await readAndPress(page, 'Переподключиться');
  await says(page, '0:40');

  clock.pass(40 * MINUTE);
  await page.waitForResponse(/programs\/finish/);
  await says(page, 'Подогрев включён');
  expect(cloud.history).toMatchObject([{deviceId: 'oven', name: 'Запекание'}]);
  // Gives a second notice the time to show, which must not come.
  clock.pass(MINUTE);
  expect(phone.notifications.shown).toHaveLength(1);
});

journey(
  'an oven behind a gateway starts only unlocked, waits for its time, is lit while it cooks, and is stopped',
  async at => {
    const {page, home} = at;
    const {user, oven, clock} = home.world;
    for (const device of user.devices) device.managedByGateway = true;
    await signIn(page, user);
    await press(page, 'Духовка');
    await chooseProgram(at, 'Омлет');
    await press(page, 'Установить программу');
    oven.panel.isBlocked = true;
    await press(page, 'Включить');
    await says(page, 'Произошла ошибка, повторите позже.');
    oven.panel.isBlocked = false;
    await press(page, 'Отсрочка старта');
    await setField(at, 'Время до старта', '2 часа 30 мин');
    await press(page, 'Запустить');
    await says(page, '2:30');

    // The delay is 150 minutes, so 160 end ten minutes after the start.
    clock.pass(160 * MINUTE);
    await says(page, 'Осталось');
    await page.getByRole('switch', {name: 'Подсветка', exact: true}).click();
    await until(page, () => oven.panel.isLight);
    await readAndPress(page, 'Выключить');
    await says(page, 'Выберите программу');
  },
);

journey('an oven stays cold when the phone went into the pocket before its start had left', async at => {
  const {page, home} = at;
  const {user, cloud} = home.world;
  for (const device of user.devices) device.managedByGateway = true;
  // Comes before signing in, so that the timers the app sets run on this clock and the jump of
  // three hours reaches them.
  await page.clock.install();
  await signIn(page, user);
  await press(page, 'Духовка');
  await chooseProgram(at, 'Омлет');
  const commands: string[] = [];
  // Reading the program takes ten times as long as any other command, so the jump falls between
  // that reading and the start.
  cloud.gatewayTakes = command => {
    commands.push(command);
    return command === 'getProgram' ? 3000 : 300;
  };
  await press(page, 'Установить программу');
  await press(page, 'Включить'); // the page first reads what the oven has been told: time enough to put the phone away
  await page.clock.fastForward('03:00:00');
  await says(page, 'Произошла ошибка, повторите позже.');
  expect(commands).not.toContain('startProgram');
  await press(page, 'Включить');
  await says(page, 'Разогревается');
  expect(commands).toContain('startProgram');
});

journey('behind a slow gateway an oven soon starts what was just set, and soon ends it', async at => {
  const {page, home} = at;
  const {user, cloud} = home.world;
  for (const device of user.devices) device.managedByGateway = true;
  await signIn(page, user);
  await press(page, 'Духовка');
  await chooseProgram(at, 'Омлет');
  await says(page, 'Время приготовления');
  const commands: string[] = [];
  // Slowed only once the program's page has loaded. At 1500 a command, three in a row take 4500,
  // and a fourth would overrun the 5000 of the last wait.
  cloud.gatewayTakes = command => {
    commands.push(command);
    return 1500;
  };
  await press(page, 'Установить программу');
  await press(page, 'Включить');
  // Waits for 5 s at most: all that the page shows would take longer to read.
  await until(page, () => commands.includes('startProgram'));
  await readAndPress(page, 'Выключить');
  await page.getByText('Выберите программу').filter({visible: true}).waitFor({timeout: 5000});
});
