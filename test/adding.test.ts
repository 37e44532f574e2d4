/*
 * Plays the ways to add an appliance in a browser against a simulated home: kettles that are near,
 * a kettle and air cleaners that need the Wi-Fi password, and one that is shared with a guest.
 * Small helpers walk the stretches that journeys have in common, from the catalogue through
 * pairing to the name, the room and the final message. The journeys change the shared world to set
 * up their conditions, and later read the same objects to see what the cloud and the appliances
 * hold. Where the app waits for seconds, the page's clock is moved by hand.
 */
import type {Page, Route} from 'playwright-core';
import {RUNNING} from '../home/appliances/kettle-body';
import {listed} from '../home/household';
import type {Device, User} from '../home/user';
import type {World} from '../home/world';
import {comeBack, putAway} from './away';
import {holdBackList} from './hold-back-list';
import {journey} from './journey';
import {press, readAndPress} from './press';
import {says} from './says';
import {signIn} from './sign-in';
import {slowDown} from './slow-down';
import {until} from './until';

/** Somebody who has just registered, and has nothing yet. */
const newcomer = ({user, users}: World): User => {
  // The new lists matter: the spread copies references, so without them the newcomer would share
  // devices, rooms and inbox with the first user. The profile is still shared. The object returned
  // is the one in the world, so journeys can watch it change.
  const fresh = {...user, phoneNumber: '79990000000', devices: [], rooms: [], inbox: []};
  users.push(fresh);
  return fresh;
};

/** Finds a model in the catalogue, and opens its set-up. */
const begin = async (page: Page, typed: string, title: string) => {
  await press(page, 'Добавить устройство');
  await page.getByPlaceholder('Искать устройство').fill(typed);
  await press(page, title);
};

/**
 * Finds the kettle by name alone, so the journeys that use it first put the other kettle of the
 * world out of reach.
 */
const pairKettle = async (page: Page) => {
  await begin(page, 'a310', 'Чайник');
  await press(page, 'Продолжить');
  await press(page, 'Чайник'); // the one that is near
  await press(page, 'Продолжить');
};

/** From the page of the name to a chosen room, which the newcomer has to make first. */
const nameAndRoom = async (page: Page, name: string) => {
  await page.getByPlaceholder('Придумайте название').fill(name);
  await press(page, 'Продолжить');
  await press(page, 'Добавить комнату');
  await page.getByRole('textbox', {name: 'Название комнаты'}).fill('Кухня');
  await press(page, 'Сохранить');
  await press(page, 'Кухня');
};

/** Back on the main screen, the new appliance opens and can be commanded. */
const isAdded = async (page: Page, name: string) => {
  await says(page, 'Устройство добавлено');
  await press(page, 'Хорошо');
  await press(page, name);
};

/** The phone's list of networks opens over the app. */
const join = async (page: Page, button: string, network: string) => {
  // Starts listening for the new window together with the press. Waiting for it only afterwards
  // could miss a window that opens at once.
  const [settings] = await Promise.all([page.waitForEvent('popup'), press(page, button)]);
  await settings.getByRole('link', {name: network}).click();
  await settings.getByText(`${network} — подключено`).waitFor();
  await settings.close();
};

/**
 * Coming back is the moment when the app looks at the phone's network again, so journeys do this
 * after the network has changed.
 */
const glanceAway = async (page: Page) => {
  await putAway(page);
  await comeBack(page);
};

journey('a kettle that is near is added, once the internet is back, and boils', async ({page, home}) => {
  const {kettle, newKettle, appliances} = home.world;
  kettle.name = newKettle.name; // another one of this model stands beside it
  // With equal names and the order turned round, only the address can tell the two kettles apart,
  // which is why it is part of the pattern pressed below.
  appliances.reverse();
  const fresh = newcomer(home.world);
  await signIn(page, fresh);
  await press(page, 'Добавить устройство');
  await press(page, 'Найти доступные устройства');
  await press(page, `Чайник.*${newKettle.address}`);
  await press(page, 'Продолжить');
  await says(page, 'Найденные устройства');
  await press(page, `Чайник.*${newKettle.address}`);
  await says(page, 'Устройство подключено');
  await press(page, 'Продолжить');
  await nameAndRoom(page, 'Мой чайник');
  // The failed attempt has to leave the page as it is, since the second press on the same button
  // is not preceded by choosing the room again.
  await page.context().setOffline(true);
  await press(page, 'Выбрать');
  await says(page, 'Произошла ошибка, повторите позже.');
  // An earlier pairing was registered after all, and the kettle has forgotten it.
  const {name: modelType, address: hardwareId} = newKettle;
  // Carries the hardware address of the kettle being added, so the second attempt meets an entry
  // for it in the account, with a pin from the earlier pairing.
  const earlier = {id: 'lost', name: 'Чайник', roomId: '', connectionPin: 'b2xkIHRva2Vu'};
  fresh.devices.push(listed({...earlier, modelType, hardwareId, categoryType: 'KETTLE'}));
  await page.context().setOffline(false);
  await press(page, 'Выбрать');

  await isAdded(page, 'Мой чайник');
  await readAndPress(page, 'Включить');
  // Read from the kettle itself and not from the screen, so it shows that the command has arrived.
  await until(page, () => newKettle.water.state === RUNNING);
});

journey(
  'a kettle that was just added can be stopped, also once the list has come late',
  async ({page, home}) => {
    const {kettle, newKettle} = home.world;
    kettle.isInReach = false;
    await signIn(page, newcomer(home.world));
    await pairKettle(page);
    await nameAndRoom(page, 'Мой чайник');
    // Holds the list back before the registration, so the kettle has to open and start without it.
    // The returned function lets the list through, and stopping the kettle afterwards shows that
    // its arrival has broken nothing.
    const list = await holdBackList(page);
    await press(page, 'Выбрать');
    await isAdded(page, 'Мой чайник');
    await readAndPress(page, 'Включить');
    await until(page, () => newKettle.water.state === RUNNING);
    await list();
    await readAndPress(page, 'Выключить');
    await until(page, () => newKettle.water.state !== RUNNING);
  },
);

journey(
  'a kettle whose registration was left is added once, with the name and room chosen last',
  async at => {
    const {page, home} = at;
    home.world.kettle.isInReach = false;
    const fresh = newcomer(home.world);
    await signIn(page, fresh);
    await slowDown(page);
    await pairKettle(page);
    await nameAndRoom(page, 'Чайник');
    // With slow answers the second click falls into the first request, and going back leaves that
    // request running. The wait for one device shows that it was registered all the same.
    await page.getByRole('button', {name: 'Выбрать'}).last().dblclick();
    await page.goBack();
    await until(page, () => fresh.devices.length === 1);
    await page.getByPlaceholder('Придумайте название').fill('Самовар');
    await press(page, 'Продолжить');
    await press(page, 'Кухня');
    await press(page, 'Выбрать');
    await says(page, 'Устройство добавлено');
    // The array has to match in length too, so the second registration must have renamed the entry
    // and not added another.
    expect(fresh.devices).toMatchObject([{name: 'Самовар'}]);
  },
);

journey('an appliance that belongs to somebody else is not added', async ({page, home}) => {
  const {kettle, newKettle, user} = home.world;
  kettle.isInReach = false;
  // What ties this entry to the new kettle is the hardware address. Its owner is the first user,
  // while the newcomer is the one who signs in.
  user.devices.push(
    listed({
      id: 'taken',
      name: 'Чужой',
      modelType: 'VT-A320V',
      categoryType: 'KETTLE',
      roomId: 'kitchen',
      hardwareId: newKettle.address,
    }),
  );
  const fresh = newcomer(home.world);
  await signIn(page, fresh);
  await pairKettle(page);
  await nameAndRoom(page, 'Мой чайник');
  await press(page, 'Выбрать');
  await says(page, 'Это устройство уже подключено');
  await press(page, 'Подключить другое');
  await says(page, 'Новое устройство');
  expect(fresh.devices).toEqual([]);
});

journey(
  'a Wi-Fi kettle that got a wrong password is set up again with the right one, and obeys the cloud',
  async ({page, home}) => {
    const {accessPoint} = home.world;
    // Locators search anew at each use, so this one finds the field of whichever form is on top,
    // also after the form has been opened a second time.
    const password = page.getByRole('textbox', {name: 'Пароль'}).last();
    const connect = async () => {
      await join(page, 'К настройкам Wi-Fi', accessPoint.name);
      await passUntil(page, () => page.getByText('Устройство почти подключено').last().isVisible());
    };
    const setUp = async () => {
      await connect();
      await press(page, 'Продолжить');
    };
    const fresh = newcomer(home.world);
    // A second room is there from the start, so the choice can move between it and the kitchen
    // that nameAndRoom makes.
    fresh.rooms.push({id: 'bedroom', roomName: 'Спальня'});
    await signIn(page, fresh);
    await page.clock.install();
    await begin(page, 'JP605V', 'Чайник');
    await password.fill('wrong');
    await press(page, 'Продолжить');
    await connect();
    await page.goBack(); // to a page that leads on, not to the one that waited
    await setUp();
    await nameAndRoom(page, 'Чайник с Wi-Fi');
    // This registers the kettle in the kitchen. The next choice has to change that same entry, as
    // the check on the first device shows.
    await press(page, 'Выбрать');
    await until(page, () => fresh.devices.length === 1);
    await press(page, 'Спальня'); // there is time for another one, while the cloud waits for the kettle
    await press(page, 'Выбрать');
    await until(page, () => fresh.devices[0]?.roomId === 'bedroom');
    // Requests for the kettle's state are collected and left without an answer until the app has
    // given up. Then they all succeed at once, and the real 300 ms give a wrong success message
    // time to appear.
    const late: Route[] = [];
    const reading = /kettle.readState/;
    await page.route(reading, route => void late.push(route));
    await passUntil(page, () => page.getByText('Устройство не подключено к WiFi').isVisible());
    await Promise.all(late.map(route => route.fulfill({json: {state: 0}})));
    await page.unroute(reading);
    await page.waitForTimeout(300);
    expect(await page.getByText('Устройство добавлено').count()).toBe(0);
    await press(page, 'Настройки WiFi');

    // The network's name is still filled in, so only the password has to be typed for the second
    // attempt.
    expect(await page.getByRole('textbox', {name: 'Название Wifi-сети'}).last().inputValue()).toBe('Home');
    await password.fill('home-password');
    await press(page, 'Продолжить');
    await setUp();
    // The account has it already: its own name is no obstacle, and what is chosen now counts.
    const name = page.getByPlaceholder('Придумайте название').last();
    expect(await name.inputValue()).toBe('Чайник с Wi-Fi');
    await name.fill('чайник с wi-fi');
    // A phone may take a network for one without internet, though the cloud answers through it.
    await page.evaluate(() => Object.defineProperty(navigator, 'onLine', {value: false}));
    // With commands cut off, the kettle cannot be confirmed, which leaves time to change the room
    // while the app is still trying.
    const silence = /v1.commands/;
    await page.route(silence, route => route.abort());
    await press(page, 'Продолжить');
    await press(page, 'Кухня');
    await press(page, 'Выбрать');
    // The kitchen got its id while the journey ran, so the check is that the device has left the
    // bedroom.
    await until(page, () => fresh.devices[0]?.roomId !== 'bedroom');
    // Meant for the move back to the bedroom. It fails, so the cloud keeps the kitchen while the
    // page shows the bedroom, and pressing again has to send the room once more.
    home.world.cloud.answerNext('POST /v1/devices/connections', 422);
    await press(page, 'Спальня');
    await press(page, 'Выбрать');
    await says(page, 'Ошибка добавления устройства. Попробуйте ещё раз.');
    await page.unroute(silence);
    // Unlike a jump with fastForward, this fires repeated timers as often as they fall due in the
    // fifteen seconds.
    await page.clock.runFor(15_000); // the cloud hears of the kettle, which isn't in the room that was chosen last
    await press(page, 'Выбрать');
    await passUntil(page, () => page.getByText('Устройство добавлено').isVisible());
    expect(fresh.devices[0]?.roomId).toBe('bedroom');
    await isAdded(page, 'чайник с wi-fi');
    await readAndPress(page, 'Включить');
    await until(page, () => accessPoint.kettle.water.state === RUNNING);
  },
);

/** Seconds go by while the app waits for the phone's network and for an appliance's answers. */
const passUntil = async (page: Page, holds: () => Promise<boolean>) =>
  until(page, async () => {
    await page.clock.fastForward(1000);
    return holds();
  });

journey('an air cleaner is paired over Bluetooth, for somebody new to its platform', async ({page, home}) => {
  const {tuya} = home.world;
  const fresh = newcomer(home.world);
  await signIn(page, fresh);
  // Refuses the login at the platform until the set is cleared below. The same button then has to
  // work without the password being typed again.
  tuya.refused.add('loginWithUid');
  await begin(page, 'air-1', 'Очиститель');
  await page.getByRole('textbox', {name: 'Пароль'}).last().fill('home-password');
  await press(page, 'Продолжить');
  const refusal = page.getByText('Попробуйте е');
  await refusal.waitFor();
  // The message has to go away and stay away: after half a second more there must be none, so a
  // second one for the same failure would be noticed.
  await refusal.waitFor({state: 'detached'});
  await page.waitForTimeout(500); // it is told once
  expect(await refusal.count()).toBe(0);
  tuya.refused.clear();
  await press(page, 'Продолжить');
  await says(page, 'Включите режим подключения');
  await press(page, 'Продолжить');
  await press(page, 'Очиститель');
  await says(page, 'Назовите устройство');
  await page.goBack(); // the pairing is kept
  await press(page, 'Продолжить');
  await nameAndRoom(page, 'Воздух');
  await press(page, 'Выбрать');
  await isAdded(page, 'Воздух');
  // The appliance also has to be in the newcomer's account at the platform, which did not exist
  // before this set-up.
  expect(tuya.accountOf(fresh)?.appliances).toMatchObject([{devId: 'secondPurifier'}]);
});

journey('an air cleaner is paired through its own network, and asks anew for a wrong password', async at => {
  const {page, home} = at;
  const {tuya, user, phone} = home.world;
  await signIn(page, user);
  await begin(page, 'air-2', 'Очиститель воздуха.*AIR-2');
  const field = (name: string) => page.getByRole('textbox', {name}).last();
  await field('Пароль').fill('home-pass');
  await glanceAway(page); // at another app, where the rest of it stands
  await page.waitForTimeout(500);
  expect(await field('Пароль').inputValue()).toBe('home-pass');
  // On the same network the half-typed password stayed; on another one it must go. Returning to
  // Home does not bring home-pass back either. At 2437 neither network sets off the warning about
  // fast ones, and the loop ends on Home, which the pairing then uses.
  for (const name of ['Guest', 'Home']) {
    phone.change({wifi: {name, frequency: 2437}});
    await glanceAway(page);
    await until(page, async () => (await field('Название Wifi-сети').inputValue()) === name);
    expect(await field('Пароль').inputValue()).toBe('');
  }
  // The glance away comes after joining, so that the app notices the appliance's network on its
  // return.
  const joinAppliance = async () => {
    await join(page, 'К настройкам Wi-Fi', 'SmartLife-1A2B');
    await glanceAway(page);
  };
  const pair = async (password: string) => {
    await page.getByRole('textbox', {name: 'Пароль'}).last().fill(password);
    await press(page, 'Продолжить');
    await press(page, 'Индикатор мигает');
    await joinAppliance();
  };
  await pair('wrong');
  await says(page, 'Не удалось подключиться к устройству');
  await page.goBack(); // to a page that leads on, not to the one that waited
  // Joining again repeats the attempt with the same wrong password, so it fails again. The retry
  // button is what leads to a form where another can be typed.
  await joinAppliance();
  await says(page, 'Не удалось подключиться к устройству');
  await press(page, 'Повторить');
  await pair('home-password');
  await page.getByPlaceholder('Придумайте название').fill('Воздух');
  await press(page, 'Продолжить');
  await press(page, 'Спальня');
  await press(page, 'Выбрать');
  await isAdded(page, 'Воздух');
  // This user may have other appliances already, so the new one is looked for among them and the
  // list is not compared as a whole.
  expect(tuya.accountOf(user)?.appliances).toContainEqual(expect.objectContaining({devId: 'thirdPurifier'}));
});

journey('who gives up a slow set-up is not called back into it', async ({page, home}) => {
  const {tuya} = home.world;
  const fresh = newcomer(home.world);
  await signIn(page, fresh);
  await begin(page, 'air-1', 'Очиститель');
  // Set after the catalogue has been walked through, so the delay falls on the steps that the next
  // press starts.
  tuya.delay = 500; // of each step on the way to the token
  await page.getByRole('textbox', {name: 'Пароль'}).last().fill('home-password');
  await press(page, 'Продолжить');
  await press(page, 'Закрыть');
  await press(page, 'Выйти');
  // The work that was begun goes on after the user has left: the account still appears. The four
  // seconds after that give the remaining steps time to end, and none of them may open a page.
  await until(page, () => tuya.accountOf(fresh) !== undefined);
  await page.waitForTimeout(4000);
  await says(page, 'Новое устройство');
});

journey('a guest proves an e-mail address before an air cleaner is shared', async ({page, home}) => {
  const {user, guest, cloud, tuya} = home.world;
  const purifier = user.devices.find(({id}) => id === 'purifier');
  cloud.invitations.set('token', purifier as Device);
  // The two answers are used in turn. The 503 shows the error, and the repeated request gets the
  // 409, on which the page asks for an e-mail address.
  cloud.answerNext('POST /v1/devices/share', 503);
  cloud.answerNext('POST /v1/devices/share', 409);
  await page.clock.install();
  // The link is opened before anybody has signed in, so the invitation has to outlast the sign-in.
  await page.goto(`${home.url}/share?token=token`);
  await signIn(page, guest);
  await says(page, 'Произошла ошибка, повторите позже.');
  await page.clock.fastForward(15_000); // the page asks again by itself
  const email = page.getByRole('textbox', {name: 'Email'});
  // The profile's address takes the place of whatever was typed before it came.
  await until(page, async () => (await email.inputValue()) === guest.profile.email);
  // Refused as malformed and brings no code, so the first e-mail code read below belongs to the
  // corrected address.
  await email.fill('new@');
  await press(page, 'Далее');
  await says(page, 'Email введён некорректно');
  await email.fill('new@example.com');
  await press(page, 'Далее');
  const field = page.getByPlaceholder('Введите код');
  await field.fill('none');
  await press(page, 'Далее');
  await says(page, 'Неправильный код. Попробуйте ещё раз.');
  await field.fill(cloud.emailCodes[0]?.otp ?? '');
  await press(page, 'Далее');
  await says(page, 'Гостевое устройство подключено');
  expect(tuya.accountOf(guest)?.email).toBe('new@example.com');
  await press(page, 'Закрыть'); // nothing is lost by that, and nobody asks
  await says(page, 'Очиститель воздуха');
});

journey('in a long catalogue, too, a tab leads to the models of its kind', async ({page, home}) => {
  // Lets the real answer through but repeats the models of each category eight times, so three
  // would become twenty-four. The page then has to scroll to reach a later heading.
  await page.route(/v1.devices.categories/, async route => {
    const response = await route.fetch();
    const {categories} = await response.json();
    for (const category of categories) category.devices = Array(8).fill(category.devices).flat();
    await route.fulfill({response, json: {categories}});
  });
  await signIn(page, home.world.user);
  await press(page, 'Добавить устройство');
  await page.getByRole('tab', {name: 'Увлажнители'}).click();
  const title = page.getByRole('heading', {name: 'Увлажнители'});
  await title.waitFor();
  // Measured once, since the field is the fixed mark, while the heading is measured again at every
  // poll as it moves. With the field at 60, the heading has to come above 160; one without a box
  // counts as 800 and keeps the wait going.
  const search = await page.getByPlaceholder('Искать устройство').boundingBox();
  // It comes to rest below the search field.
  await until(page, async () => ((await title.boundingBox())?.y ?? 800) < (search?.y ?? 0) + 100);
});
