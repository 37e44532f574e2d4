/*
 * Follows the main screen through changes at the appliances, in the cloud and in the phone's own
 * storage. Each journey prepares the home's world or the storage, signs in, and then alters the
 * world behind the app's back to see whether the cards follow. Waiting for a text is often the
 * check itself, as a wait that runs out fails the journey. Where something must not happen, the
 * journey first waits for a sign that it would have happened by then, or lets some time pass.
 */
import type {Page} from 'playwright-core';
import {RUNNING} from '../home/appliances/kettle-body';
import {drawFinger} from './finger';
import {journey} from './journey';
import {press, pressPower} from './press';
import {settled} from './settled';
import {signIn} from './sign-in';
import {until} from './until';

/**
 * The name is a pattern for the start of the button's name, so "Чайник" finds "Чайник с Wi-Fi"
 * too. That is why callers with several kettles add first() or count.
 */
const card = (page: Page, name: string) => page.getByRole('button', {name: new RegExp(`^${name}`)});

/**
 * The page has to rest before the finger goes down, or the drag could meet a list that is still
 * moving. The finger then travels from 200 to 400.
 */
const pullDown = async (page: Page) => {
  await settled(page);
  await drawFinger(
    page,
    [200, 230, 300, 400].map(y => ({x: 190, y})),
  );
};

journey('the cards of the main screen change with the appliances, and switch them', async ({page, home}) => {
  const {user, wifiKettle, tuya} = home.world;
  const says = (name: string, status: string) => card(page, name).getByText(status).waitFor();
  await signIn(page, user);

  await says('Чайник с Wi-Fi', 'Нагревает');
  // Listening starts before the press, as a quick answer would otherwise be missed. It is awaited
  // before the kettle is read, because the card may change before the kettle has obeyed.
  const stopped = page.waitForResponse(/kettle\/stop/);
  await pressPower(page, 'Чайник с Wi-Fi');
  await says('Чайник с Wi-Fi', 'Готов к работе');
  await stopped;
  expect(wifiKettle.read().state).toBe(0);

  wifiKettle.isInReach = false;
  await says('Чайник с Wi-Fi', 'Недоступен');
  wifiKettle.isInReach = true;
  await says('Чайник с Wi-Fi', 'Готов к работе');

  await says('Очиститель воздуха', 'Очищает');
  // Changed at the appliance and not by the app, so the card can only learn of it by listening or
  // asking.
  tuya.change('purifier', {switch: false});
  await says('Очиститель воздуха', 'Готов к работе');
  await pressPower(page, 'Очиститель воздуха');
  await says('Очиститель воздуха', 'Очищает');
  tuya.setOnline('purifier', false);
  await says('Очиститель воздуха', 'Устройство недоступно');
});

journey('a device whose model the cloud leaves out shows, also as the only one', async ({page, home}) => {
  const {user, cloud} = home.world;
  // Cutting the array leaves the first device alone in the home. The empty object only satisfies
  // the type check when there is none.
  user.devices.length = 1;
  Object.assign(user.devices[0] ?? {}, {modelType: undefined});
  await signIn(page, user);
  await card(page, 'Чайник').click();
  await page.getByText('Конфигурация устройства не найдена').waitFor();
  expect(cloud.asked).not.toContain('GET /v1/devices/configuration');
});

journey('a device opens with a press, unless nobody knows its model', async ({page, home}) => {
  const {user, tuya} = home.world;
  const [kettle] = user.devices;
  // A model that is given but unknown, unlike the missing one above. The other devices stay, so
  // the rest of the journey can show that their cards still open.
  if (kettle) kettle.modelType = 'OF-TOMORROW';
  await signIn(page, user);
  await card(page, 'Чайник').first().click();
  await page.getByText('Конфигурация устройства не найдена').waitFor();

  // The card hears its device for the page that it has opened.
  await card(page, 'Очиститель воздуха').getByText('Очищает').waitFor();
  await card(page, 'Очиститель воздуха').click();
  await page.getByRole('button', {name: 'Назад'}).waitFor();
  // The card lies under the opened page while this changes, and must show the new state after the
  // return.
  tuya.change('purifier', {switch: false});
  await page.getByRole('button', {name: 'Назад'}).click();
  await card(page, 'Очиститель воздуха').getByText('Готов к работе').waitFor();

  // Under another screen nobody hears it.
  await page.getByRole('button', {name: 'Настройки'}).click();
  await page.getByRole('button', {name: 'Назад'}).waitFor();
  tuya.change('purifier', {switch: true});
  await page.getByRole('button', {name: 'Назад'}).click();
  await card(page, 'Очиститель воздуха').getByText('Очищает').waitFor();
});

journey('300 devices are shown by room, and only those on screen are drawn', async ({page, home}) => {
  const {user} = home.world;
  const [kettle] = user.devices;
  // Devices 0 to 298 are in the kitchen and only 299 is in the bedroom. So the second room must
  // show exactly one card, and any card left over from the first would raise the count.
  user.devices = Array.from({length: 300}, (_, index) => ({
    ...(kettle as (typeof user.devices)[0]),
    id: String(index),
    name: `Чайник ${index}.`,
    roomId: index === 299 ? 'bedroom' : 'kitchen',
  }));
  await signIn(page, user);
  await card(page, 'Чайник 0.').waitFor();
  expect(await card(page, 'Чайник').count()).toBeLessThan(60);
  await page.getByRole('tab', {name: 'Спальня'}).click();
  await card(page, 'Чайник 299.').waitFor();
  expect(await card(page, 'Чайник').count()).toBe(1);
});

journey('whoever adds a device from the header searches anew', async ({page, home}) => {
  const kept = () => page.evaluate(() => localStorage.getItem('searchDevice'));
  // The reload lets the app start with this search already in its storage. The check after the
  // sign-in shows that it was still there, so it is the press on the button that empties it.
  await page.evaluate(() => localStorage.setItem('searchDevice', '{"searchtext":"утюг"}'));
  await page.reload();
  await signIn(page, home.world.user);
  expect(await kept()).toContain('утюг');
  await page.getByRole('button', {name: 'Добавить устройство'}).click();
  expect(await kept()).toBe('{"searchtext":""}');
});

journey('in half a screen with a keyboard, what is typed can be seen', async ({page, home}) => {
  await signIn(page, home.world.user);
  await page.getByRole('button', {name: 'Добавить устройство'}).click();
  const nearSearch = page.getByRole('button', {name: 'Найти доступные устройства'});
  await nearSearch.waitFor();
  // The click below is the check: Playwright scrolls the field into view and clicks only if
  // nothing covers it, so it fails when 220 pixels leave the field no room.
  await page.setViewportSize({width: 360, height: 220});
  await page.getByPlaceholder('Искать устройство').click();
});

journey('the newest notification shows on the main screen until it is put away', async ({page, home}) => {
  const {phone, user} = home.world;
  const [scale] = user.inbox;
  // Going away and coming back makes the main screen look at the inbox again. Without this, a
  // change made directly in the world would have no occasion to show.
  const lookAgain = async () => {
    await press(page, 'Настройки');
    await press(page, 'Назад');
  };
  // The reload makes the app start with this setting in place, and has to come before the sign-in.
  phone.change({remoteConfig: {is_notifications_available_v2: true}});
  await page.reload();
  await signIn(page, user);
  await press(page, 'Разрешить');
  await page.getByText('Очистите чайник').waitFor();

  await press(page, 'Хорошо');
  await page.getByText('Очистите чайник').waitFor({state: 'detached'});
  // Put in front of the old entry, which stays in the inbox, so the screen has to choose between
  // two.
  if (scale) user.inbox.unshift({...scale, id: 'update', title: 'Вышла новая версия'});
  await lookAgain();
  await page.getByText('Вышла новая версия').waitFor();

  user.inbox = [];
  await lookAgain();
  await page.getByText('Вышла новая версия').waitFor({state: 'detached'});
});

journey('a return or a pull brings what has changed; a pull says when it cannot', async ({page, home}) => {
  const {cloud, user} = home.world;
  await signIn(page, user);
  await card(page, 'Кофеварка').waitFor();
  // The first request for the configuration must be over before the record is emptied, or it would
  // be taken for a second one.
  await until(page, () => cloud.asked.includes('GET /v1/devices/configuration'));
  cloud.asked.length = 0;
  await press(page, 'Настройки');
  await press(page, 'Назад');
  await until(page, () => cloud.asked.includes('GET /v1/devices'));
  // That something is not asked for can only be told after a while, hence the pause once the
  // devices have been requested.
  await page.waitForTimeout(300);
  expect(cloud.asked).not.toContain('GET /v1/devices/configuration'); // it is large

  await press(page, 'Настройки');
  user.devices = user.devices.filter(({id}) => id !== 'kettle');
  await press(page, 'Назад');
  // The lookahead passes over "Чайник с Wi-Fi", which remains in the home and would keep this wait
  // from ending.
  await page.getByRole('button', {name: /^Чайник(?! с)/}).waitFor({state: 'detached'});

  for (const device of user.devices) if (device.id === 'coffeeMaker') device.name = 'Бариста';
  await pullDown(page);
  await card(page, 'Бариста').waitFor();

  // From here on the pull fails. The cards must stay beside the message, which is why the renamed
  // one is looked for again.
  cloud.isDown = true;
  await pullDown(page);
  await page.getByText('Произошла ошибка, повторите позже.').waitFor();
  await card(page, 'Бариста').waitFor();
  // The message lies over the header, and lets a touch through.
  await page.getByRole('button', {name: 'Настройки'}).click({force: true});
  await press(page, 'Назад');
});

journey('while the cloud is silent, what the phone keeps shows at once and obeys', async ({page, home}) => {
  const {kettle, user} = home.world;
  await signIn(page, user);
  await card(page, 'Чайник').first().waitFor();
  await page.getByRole('tab', {name: 'Спальня'}).waitFor();

  // A handler that neither answers nor passes the request on leaves it open, so the app gets no
  // error that could make it give up waiting. The reload then starts it with nothing but what the
  // phone has stored.
  await page.route('**/v1/**', () => undefined); // never answered
  await page.reload();
  await card(page, 'Чайник').first().click();
  await press(page, 'Включить');
  // Read at the kettle itself: it runs although no request to the cloud gets an answer.
  await until(page, () => kettle.water.state === RUNNING);
  await press(page, 'Назад');
  await page.getByRole('tab', {name: 'Спальня'}).waitFor();
});

journey(
  'after an outage the devices come by themselves; until then nobody says that there are none',
  async ({page, home}) => {
    const {cloud, user} = home.world;
    const trouble = page.getByText('Произошла ошибка, повторите позже.');
    const invitation = page.getByText('Добавьте свое первое устройство');
    await signIn(page, user);
    await card(page, 'Чайник').first().waitFor();

    // The page's clock is replaced before the reload, so the app's timers obey it from the start.
    // Removing the stored devices leaves nothing to show in their place while the cloud is down.
    await page.clock.install();
    await page.evaluate(() => localStorage.removeItem('devices'));
    cloud.isDown = true;
    await page.reload();
    // Each turn moves the page's time on by a second, so that whatever the app waits for before it
    // reports trouble passes quickly.
    await until(page, async () => {
      await page.clock.fastForward(1000);
      return (await trouble.count()) > 0;
    });
    expect(await invitation.count()).toBe(0);
    await press(page, 'Настройки');
    await press(page, 'Назад');
    cloud.isDown = false;
    // Twenty seconds pass at once with no press in between, so the devices must have been asked
    // for again by the app itself.
    await page.clock.fastForward(20_000);
    await card(page, 'Чайник').first().waitFor();
    expect(await invitation.count()).toBe(0);
  },
);
