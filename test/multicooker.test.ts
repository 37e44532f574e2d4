/*
 * Cooks with two multicookers, over different connections, and checks that page, appliance, cloud
 * and planned notifications agree. A journey either starts a program through the page or sets it
 * at the cooker's body as if somebody else had. It then passes time on the home's clock, cuts the
 * connection or holds up a command, and compares what the page says with what the cooker really
 * does. Notifications are planned ahead, so several journeys first wait until one is scheduled
 * before they disturb anything.
 */
import {EXECUTE, HEAT, STANDBY, WAIT_START} from '../home/appliances/multicooker-body';
import {chooseProgram, setField} from './cook';
import {type At, journey} from './journey';
import {press, readAndPress} from './press';
import {says} from './says';
import {signIn} from './sign-in';
import {slowDown} from './slow-down';
import {until} from './until';

const MINUTE = 60_000;

/** What a multicooker is asked for a station with. */
const READ_STATION = 61;

journey(
  'fish is steamed, also while the phone is out of its reach, and phone and cloud hear when it is done',
  async at => {
    const {page, home} = at;
    const {user, cooker, clock, cloud, phone} = home.world;
    // The setting has to be there when the app starts, hence the reload before the sign-in.
    phone.settings.remoteConfig = {is_notifications_available_v2: true};
    await page.reload();
    await signIn(page, user);
    await press(page, 'Разрешить');
    await press(page, 'Скороварка');
    await chooseProgram(at, 'На пару');
    await press(page, 'Рыба');
    await setField(at, 'Время приготовления', '30 мин');
    await press(page, 'Рыба'); // chosen already, it leaves the time alone
    await press(page, 'Установить программу');
    await says(page, '30 мин');
    await press(page, 'Включить');
    await says(page, 'Скоро начнёт готовить');
    // The first five minutes go by before the countdown begins, so all thirty are still left. Ten
    // minutes out of reach then leave 0:20, and the last jump of twenty ends the program.
    clock.pass(5 * MINUTE);
    await says(page, '0:30');
    // Planned while the cooker can still be reached, and so not dependent on the connection that
    // is cut next.
    await until(page, () => phone.notifications.scheduled.length === 1);

    cooker.isInReach = false;
    await says(page, 'Выключено');
    // The cooker goes on cooking unseen. After the reconnection the page must take the time from
    // it, not from where its own display stopped.
    clock.pass(10 * MINUTE);
    cooker.isInReach = true;
    await readAndPress(page, 'Переподключиться');
    await says(page, '0:20');

    clock.pass(20 * MINUTE);
    await page.waitForResponse(/programs\/finish/);
    await says(page, 'Выберите программу');
    expect(cloud.history).toMatchObject([{deviceId: 'cooker', name: 'На пару'}]);
    clock.pass(MINUTE);
    expect(phone.notifications.shown).toMatchObject([{notification: {title: 'Программа завершена'}}]);
  },
);

journey(
  'a multicooker that somebody else has started takes no other program, and the phone says so',
  async at => {
    const {page, home} = at;
    const {user, cooker} = home.world;
    await signIn(page, user);
    await press(page, 'Скороварка');
    await press(page, 'Выберите программу');
    await page.getByRole('radio', {name: 'Рис'}).click();
    // Started after the list of programs was opened and before the choice is confirmed, so the
    // phone acts on a state that is out of date. The page must end with the soup and its 60
    // minutes, not with the rice.
    cooker.body.set({program: 2, temperature: 95, cookMinutes: 60});
    cooker.body.start();
    await press(page, 'Выбрать');
    await says(page, 'Произошла ошибка, повторите позже.');
    await says(page, 'Суп');
    await says(page, '1:00');
  },
);

journey('a longer time that a cooking multicooker never hears of is not shown as if it had one', async at => {
  const {page, home} = at;
  const {user, cooker} = home.world;
  cooker.body.set({program: 2, temperature: 95, cookMinutes: 60});
  cooker.body.start();
  await signIn(page, user);
  await press(page, 'Скороварка');
  await says(page, '1 час');
  await press(page, 'Настройка программы');
  await setField(at, 'Время приготовления', '2 часа');
  // Cut only now, as the page and its fields need the connection to open. The command to change
  // the time is the first thing that gets lost.
  cooker.isInReach = false;
  await press(page, 'Изменить');
  await says(page, 'Произошла ошибка, повторите позже.');
  cooker.isInReach = true;
  await press(page, 'Назад');
  await readAndPress(page, 'Переподключиться');
  // Both the countdown and the set time must show the old hour again, not the two hours that were
  // chosen.
  await says(page, '1:00');
  await says(page, '1 час');
});

journey('soup that is ordered through the gateway in the evening is ready in the morning', async at => {
  const {page, home} = at;
  const {user, cooker, clock, cloud} = home.world;
  for (const device of user.devices) device.managedByGateway = true;
  // The page's time stands at ten in the evening. Ready at 07:00 is nine hours away, and the soup
  // takes one of them, so the start is due in 8:00.
  await page.clock.setFixedTime(new Date(2027, 0, 15, 22, 0));
  await signIn(page, user);
  await press(page, 'Скороварка');
  await chooseProgram(at, 'Суп');
  await page.getByRole('switch').click();
  await press(page, 'Установить программу');
  await press(page, 'Отсрочка старта');
  await press(page, 'Время готовности');
  await press(page, 'Приготовить к');
  await page.getByLabel('Время', {exact: true}).locator('input').fill('07:00');
  await press(page, 'OK');
  await press(page, 'Запустить');
  await says(page, '8:00');

  // The eight hours of waiting and the hour of cooking pass separately, so that the countdown can
  // be seen to change from one to the other.
  clock.pass(8 * 60 * MINUTE);
  await says(page, '1:00');
  clock.pass(60 * MINUTE);
  await page.waitForResponse(/programs\/finish/);
  await says(page, 'Подогрев включён');
  // An expected array must match in length too, so this also shows that the soup was recorded once
  // only.
  expect([cooker.body.now().state, cloud.history]).toMatchObject([HEAT, [{name: 'Суп'}]]);
});

/** Opens a cooker that is at work, once the phone is to tell when the food is ready. */
const openAtWork = async ({page, home}: At) => {
  const {user, cooker, phone} = home.world;
  phone.settings.remoteConfig = {is_notifications_available_v2: true};
  // Set at the cooker itself before the phone signs in, so the app finds a program that it did not
  // start.
  cooker.body.set({program: 2, temperature: 95, cookMinutes: 60});
  cooker.body.start();
  await page.reload();
  await signIn(page, user);
  await press(page, 'Разрешить');
  await press(page, 'Скороварка');
  // Callers check later that the notification is kept, moved or gone. Without this wait, an empty
  // list could simply mean that it was not planned yet.
  await until(page, () => phone.notifications.scheduled.length === 1);
};

journey('what a gateway has not stopped cooks on, and the phone still tells when it is done', async at => {
  const {page, home} = at;
  const {user, phone} = home.world;
  for (const device of user.devices) device.managedByGateway = true;
  await openAtWork(at);
  // The stop gets an answer without reaching the gateway, so the cooker cooks on. All other
  // commands pass, which lets the page find out the true state.
  await page.route('**/v1/gateways/rpc', route =>
    route.request().postDataJSON().command === 'stopProgram' ? route.fulfill({json: {}}) : route.continue(),
  );
  await press(page, 'Выключить');
  await says(page, 'Произошла ошибка, повторите позже.');
  await says(page, 'Готовит');
  expect(phone.notifications.scheduled).toHaveLength(1);
  // With the handler gone the same press reaches the gateway. Only then may the notification
  // disappear.
  await page.unroute('**/v1/gateways/rpc');
  await press(page, 'Выключить');
  await says(page, 'Готова к работе');
  await until(page, () => phone.notifications.scheduled.length === 0);
});

journey('a cooker that the cloud lists under another id while it cooks is the same cooker', async at => {
  const {page, home} = at;
  const {user, phone} = home.world;
  await openAtWork(at);
  // Changed in the cloud's list alone. The open page still knows the cooker by its former id until
  // the list is read again.
  for (const device of user.devices) if (device.id === 'cooker') device.id = 'listed';
  await press(page, 'Настройки устройства'); // they read the list
  // The list may be empty for a moment while one notification replaces the other, hence the
  // optional access. The check that follows also makes sure that the old one has not stayed beside
  // the new.
  await until(page, () => phone.notifications.scheduled[0]?.notification.id === 'listed');
  expect(phone.notifications.scheduled).toMatchObject([{notification: {data: {deviceId: 'listed'}}}]);
  await press(page, 'Имя устройства');
  await page.getByRole('textbox').last().fill('Кастрюля');
  await press(page, 'Сохранить');
  await press(page, 'Хорошо');
  await press(page, 'Назад');
  await says(page, 'Кастрюля');
  await says(page, 'Готовит');
  await press(page, 'Выключить');
  await until(page, () => phone.notifications.scheduled.length === 0);
});

journey('a program can be set anew while its stop is slow', async at => {
  const {page, home} = at;
  const {user, cloud, cooker, phone} = home.world;
  for (const device of user.devices) device.managedByGateway = true;
  await openAtWork(at);
  // Only the stop is slow. The steps that follow are meant to fall into the time before its
  // answer.
  cloud.gatewayTakes = command => (command === 'stopProgram' ? 1500 : 0);
  await press(page, 'Выключить');
  await press(page, 'Настройка программы');
  // Asked at the cooker and not on the page: it has stopped already, while the page may still be
  // waiting to hear of it.
  await until(page, () => cooker.body.now().state === STANDBY);
  await setField(at, 'Время приготовления', '2 часа');
  await press(page, 'Изменить');
  await says(page, 'Готова к работе');
  await says(page, '2 часа');
  // Two hours arrive as 120 minutes, and the program itself is unchanged. A late answer to the
  // stop must not undo this.
  expect(cooker.body.food).toMatchObject({program: 2, cookMinutes: 120});
  await until(page, () => phone.notifications.scheduled.length === 0);
});

journey('a cooker that is deleted while it cooks has nothing more to tell', async at => {
  const {page, home} = at;
  const {phone} = home.world;
  await openAtWork(at);
  await press(page, 'Настройки устройства');
  await press(page, 'Удалить устройство');
  await page.getByRole('alertdialog').getByRole('button', {name: 'Удалить'}).click();
  await press(page, 'Понятно');
  await until(page, () => phone.notifications.scheduled.length === 0);
});

journey(
  'over Wi-Fi a program is stopped, another one chosen, and its time changed while it cooks',
  async at => {
    const {page, home} = at;
    const {user, multicooker} = home.world;
    const {body, panel} = multicooker;
    await signIn(page, user);
    await says(page, '35 мин');
    await press(page, 'Мультиварка');
    await says(page, '0:35');
    await press(page, 'Выключить');
    await says(page, 'Готова к работе');
    await press(page, 'Программа');
    await page.getByRole('radio', {name: 'Суп'}).click();
    await press(page, 'Выбрать');
    await setField(at, 'Время приготовления', '45 мин');
    await press(page, 'Установить программу');
    await says(page, '45 мин');
    expect([body.now().state, body.food]).toMatchObject([WAIT_START, {program: 2, cookMinutes: 45}]);
    // Slowed before the press, so that the start is under way long enough to look at the button
    // for the delay.
    await slowDown(page);
    await readAndPress(page, 'Включить');
    const delay = page.getByRole('button', {name: /^Отсрочка старта/});
    expect(await delay.isDisabled()).toBe(true); // the start is on its way
    await says(page, '0:45');
    // Waits for handlers that are still running, so that no held request breaks off when the
    // slowing ends.
    await page.unrouteAll({behavior: 'wait'});

    await press(page, 'Настройка программы');
    await setField(at, 'Время приготовления', '2 часа');
    await press(page, 'Изменить');
    await says(page, '2:00');
    // The new time was taken without interrupting the cooking.
    expect(body.now().state).toBe(EXECUTE);
    await page.getByRole('switch', {name: 'Звуковые сигналы'}).click();
    await until(page, () => panel.mute);

    multicooker.isInReach = false;
    await says(page, 'Выключено');
    await readAndPress(page, 'Переподключиться'); // in vain
    // Nothing is pressed after this, so the page has to find the multicooker again by itself.
    multicooker.isInReach = true;
    await says(page, '2:00');
  },
);

journey('the radio is tuned, and what plays gets a station and a name', async ({page, home}) => {
  const {user, cooker} = home.world;
  const {tuner, stations} = cooker.radio;
  await signIn(page, user);
  await press(page, 'Скороварка');
  await press(page, 'Радио');
  await press(page, 'Включить');
  await until(page, () => tuner.radioState === 1);
  await press(page, 'Вручную');
  await page.getByLabel('Варианты').getByText('88.1', {exact: true}).click();
  // The button bears the frequency that its place holds so far. Pressing it puts the tuned 88.1
  // there, and the place is called 88.1 from then on.
  await press(page, 'Сохранить: 101.2');
  await until(page, () => stations[1]?.radioFrequencyInteger === 88);
  await press(page, 'Переименовать: 88.1');
  await page.getByPlaceholder('Введите название станции').fill('Джаз');
  await press(page, 'Сохранить');
  await says(page, 'Джаз');

  await press(page, 'Сканировать');
  // Scanning has to move the tuner away from 88.1 before the page is left. The name is then looked
  // for on a page that is opened afresh.
  await until(page, () => tuner.radioFrequencyInteger === 101);
  await press(page, 'Назад');
  await press(page, 'Радио');
  await says(page, 'Джаз');
});

journey('the stations of a radio are read again when an answer was lost', async ({page, home}) => {
  const {user, cooker} = home.world;
  const {write} = cooker;
  let isLost = false;
  // Swallows the first request for a station and passes everything else on, repeats included. The
  // original function was taken out beforehand, as the replacement would otherwise call itself.
  cooker.write = (...message) => {
    if (message[1][2] === READ_STATION && !isLost) isLost = true;
    else write(...message);
  };
  await signIn(page, user);
  await press(page, 'Скороварка');
  await press(page, 'Радио');
  await says(page, '104.8');
});
