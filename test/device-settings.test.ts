/*
 * Plays what a user does on the settings pages of devices, and checks the outcome both on the
 * screen and in the home's own records, `user.devices` and `cloud`. Each journey has a home of its
 * own, so none depends on another. Where an answer is to be refused, slowed down or held back,
 * that is arranged before the press that runs into it. Afterwards the page has to agree with what
 * the cloud holds.
 */
import {delayAnswer} from './delay-answer';
import {holdBackList} from './hold-back-list';
import {journey} from './journey';
import {loseAnswer} from './lose-answer';
import {press} from './press';
import {says} from './says';
import {signIn} from './sign-in';
import {slowDown} from './slow-down';
import {until} from './until';

journey('a device gets another name and another room, and leaves the account', async ({page, home}) => {
  const {user} = home.world;
  // Looks the kettle up anew at each call, so that after the deletion it gives undefined, not an
  // object kept from before.
  const kettle = () => user.devices.find(({id}) => id === 'kettle');
  await signIn(page, user);
  // The name is a pattern: its lookahead passes over 'Чайник с Wi-Fi', another appliance of the
  // home.
  await press(page, 'Чайник(?! с)');
  await press(page, 'Настройки устройства');
  await press(page, 'Имя устройства');
  // Differs from 'Чайник' only in the space before it and the small letter, and is still to be
  // refused as taken.
  await page.getByRole('textbox').last().fill(' чайник');
  await press(page, 'Сохранить');
  await says(page, 'Устройство с таким именем уже есть');
  await page.getByRole('textbox').last().fill('Самовар');
  // Only the second saving is expected to bring the message. By then the new name already stands
  // on the page below, so the app must not refuse it as taken by the very device that bears it.
  await loseAnswer(page, /settings.name/);
  await press(page, 'Сохранить');
  await page.getByText('Самовар').first().waitFor({state: 'attached'}); // on a page below
  await press(page, 'Сохранить');
  await says(page, 'Имя изменено');
  await press(page, 'Хорошо');
  await says(page, 'Самовар');
  expect(kettle()?.name).toBe('Самовар');

  await press(page, 'Управление размещением');
  await page.getByRole('checkbox', {name: 'Спальня'}).click();
  await says(page, 'Изменения сохранены');
  await page.getByRole('checkbox', {name: 'Спальня', checked: true}).waitFor();
  // Through the message, which lies over it.
  await page.getByRole('button', {name: 'Назад'}).last().click({timeout: 1000});

  await press(page, 'Удалить устройство');
  await page.goBack(); // closes the question alone
  // Queued before the press and spent on the first deletion; the second one finds no refusal
  // waiting and goes through.
  home.world.cloud.answerNext('DELETE /v1/devices', 403);
  await press(page, 'Удалить устройство');
  await press(page, 'Удалить');
  await says(page, 'Не удалось удалить устройство');
  await press(page, 'Хорошо');
  await press(page, 'Удалить устройство');
  await press(page, 'Удалить');
  await press(page, 'Понятно');
  await page.getByText('Мой дом').filter({visible: true}).waitFor();
  // `count` doesn't wait, hence the wait for the home page before it. It counts hidden text too,
  // so no page below may keep the name either.
  expect(await page.getByText('Самовар').count()).toBe(0);
  expect(kettle()).toBeUndefined();
});

journey(
  'a device is deleted although the cloud lists it under another id while the question stands',
  async at => {
    const {page, home} = at;
    const {user} = home.world;
    await signIn(page, user);
    await press(page, 'Кофеварка');
    const [device] = user.devices.filter(({id}) => id === 'coffeeMaker');
    // Changes the record in the home, while the page still lists the device as 'coffeeMaker'.
    if (device) device.id = 'listed';
    const list = await holdBackList(page);
    await press(page, 'Настройки устройства');
    await press(page, 'Удалить устройство');
    // Returns once the app has acted on the new list, so the answer to the question is given with
    // the new id known.
    await list();
    await press(page, 'Удалить');
    await press(page, 'Понятно');
    // A deletion sent for the old id would leave this record where it is.
    await until(page, () => !user.devices.some(({id}) => id === 'listed'));
  },
);

journey(
  'what is changed right after the start stays so, though the first list comes late',
  async ({page, home}) => {
    await signIn(page, home.world.user);
    await page.getByText('Кофеварка').first().waitFor();
    const openSettings = async (name: string) => {
      // Has to be in place before the reload, or the first list would slip past. The presses below
      // then work on what the app shows without that list.
      const list = await delayAnswer(page, /v1.devices$/);
      await page.reload();
      await press(page, name);
      await press(page, 'Настройки устройства');
      return list;
    };
    const renamed = await openSettings('Кофеварка');
    await press(page, 'Имя устройства');
    await page.getByRole('textbox').last().fill('Бариста');
    await press(page, 'Сохранить');
    await press(page, 'Хорошо');
    // Let go only after the new name is saved: the late list must not bring the old one back.
    await renamed();
    await says(page, 'Бариста');

    const deleted = await openSettings('Бариста');
    await press(page, 'Удалить устройство');
    await press(page, 'Удалить');
    await press(page, 'Понятно');
    await deleted();
    await page.getByText('Мой дом').filter({visible: true}).waitFor();
    expect(await page.getByText('Бариста').count()).toBe(0);
  },
);

journey('a long history is read to its end, and what is deleted in a hurry goes', async ({page, home}) => {
  const {cloud, user} = home.world;
  const date = '2027-01-15T21:30:00Z';
  cloud.history = Array.from({length: 45}, (_, index) => ({
    id: `${index}`,
    deviceId: 'kettle',
    name: `Чай №${index + 1}`,
    date,
    code: 0,
  }));
  await signIn(page, user);
  await press(page, 'Чайник(?! с)');
  await press(page, 'Настройки устройства');
  await press(page, 'История');

  // Exact, since 'Чай №1' is also the beginning of 'Чай №10'.
  const entry = (number: number) => page.getByText(`Чай №${number}`, {exact: true});
  const remove = async (number: number) => {
    await entry(number).click();
    await press(page, 'Удалить');
    // The requests are still held at this point, so an entry has to leave the page before the
    // cloud has answered.
    await entry(number).waitFor({state: 'detached'});
  };
  // A promise runs its function at once, so `letThrough` is the real one before any request can
  // wait for it.
  let letThrough = () => {};
  const isSlow = new Promise<void>(done => {
    letThrough = done;
  });
  await page.route(/info_id=/, async request => {
    await isSlow;
    await request.continue();
  });
  cloud.answerNext('DELETE /v1/devices/history', 422);
  await remove(1);
  await remove(2);
  await remove(3);
  letThrough();
  await press(page, 'Ок');
  await press(page, 'Ок');
  await entry(1).waitFor();
  // Entry number n has the id n - 1. The refused deletion of number 1 leaves '0' in place, numbers
  // 2 and 3 take '1' and '2' with them, and '3' follows.
  expect(cloud.history.map(({id}) => id).slice(0, 3)).toEqual(['0', '3', '4']);

  // Goes down in stages, because each scroll waits for its entry to be there, and reaching one
  // lets the list load more.
  for (const number of [20, 40, 45]) await entry(number).scrollIntoViewIfNeeded();
});

journey('the clock of a coffee maker follows the phone, near it and far away', async ({page, home}) => {
  const {user, coffeeMaker, cloud} = home.world;
  const clock = () => coffeeMaker.carryOut?.('GetFullProgram', {});
  const openSettings = async () => {
    await press(page, 'Кофеварка');
    await says(page, 'Готова к работе');
    await press(page, 'Настройки устройства');
  };
  const setClock = async () => {
    // Pressed twice in a row, yet one 'Хорошо' must leave no second message behind.
    await page.getByRole('button', {name: /^Синхронизация времени/}).dblclick();
    await says(page, 'Время на устройстве успешно синхронизировано');
    await press(page, 'Хорошо');
    expect(await page.getByRole('alertdialog').count()).toBe(0);
  };
  await page.clock.setFixedTime(new Date(2027, 0, 15, 6, 45));
  await signIn(page, user);
  await openSettings();
  // The phone's time moves on after the page was opened, so the coffee maker must get the time of
  // the press, 7:10, and not 6:45.
  await page.clock.setFixedTime(new Date(2027, 0, 15, 7, 10));
  await setClock();
  expect(clock()).toMatchObject({currentTimeHours: 7, currentTimeMinutes: 10});

  for (const device of user.devices) device.managedByGateway = device.id === 'coffeeMaker';
  await page.reload();
  await openSettings();
  await page.clock.setFixedTime(new Date(2027, 0, 15, 9, 30));
  cloud.gatewayTakes = () => 500;
  // Spies only from here on, so earlier orders don't count. The real `carryOut` still runs, which
  // lets `clock` read the new time below.
  const carryOut = jest.spyOn(coffeeMaker as Required<typeof coffeeMaker>, 'carryOut');
  await setClock();
  expect(carryOut.mock.calls.filter(([command]) => command === 'SetCurrentTime')).toHaveLength(2);
  expect(clock()).toMatchObject({currentTimeHours: 9, currentTimeMinutes: 30});
});

journey('a kettle is handed to a gateway phone, once the cloud has taken it', async ({page, home}) => {
  const {user, cloud, phone} = home.world;
  // The state is part of the search, so a click on `kettle(true)` first waits until the box is
  // ticked.
  const kettle = (checked: boolean) => page.getByRole('checkbox', {name: 'Чайник', checked});
  phone.change({remoteConfig: {is_device_management_gateway_available: true}});
  await page.reload();
  await signIn(page, user);
  await press(page, 'Настройки');
  await press(page, 'Управление устройствами');
  await press(page, 'Через Gateway');

  const order = 'PUT /v1/devices/managedByGateway';
  for (const status of [500, 500]) cloud.answerNext(order, status);
  await slowDown(page); // so that the second press comes before the first refusal
  await kettle(false).click();
  await kettle(true).click();
  await until(page, () => cloud.asked.filter(asked => asked === order).length === 2);
  // Takes the slowing down off again, and waits for requests it still has in hand.
  await page.unrouteAll({behavior: 'wait'});
  await page.waitForTimeout(300); // the last refusal is on its way
  await loseAnswer(page, /managedByGateway/);
  // Starts to listen before the click, so that a quick answer isn't missed.
  const listed = page.waitForResponse('**/v1/devices');
  await kettle(false).click();
  await listed;
  await kettle(true).waitFor();
  await page.reload();
  await press(page, 'Чайник(?! с)');
  await says(page, 'Готов к работе');
  await until(page, () => cloud.asked.includes('POST /v1/gateways/rpc'));
});
