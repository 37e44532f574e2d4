/*
 * Sets two views of one home against each other: two phones that edit one profile, and lists or
 * devices that change while a page is open. The second phone is either a real page from openPhone
 * or a direct change to home.world. The journeys with moving cards stop time or hold the list
 * back, so that a touch falls at a chosen moment of the move.
 */
import type {Page} from 'playwright-core';
import {grown} from './grown';
import {holdBackList} from './hold-back-list';
import {journey} from './journey';
import {loseAnswer} from './lose-answer';
import {pauseClock} from './pause-clock';
import {press} from './press';
import {says} from './says';
import {settled} from './settled';
import {signIn} from './sign-in';
import {until} from './until';

const fill = (page: Page, name: string, text: string) =>
  page.getByLabel(name, {exact: true}).last().fill(text);

const save = (page: Page) => page.getByRole('button', {name: 'Сохранить', exact: true}).last().click();

journey('what two phones change in one profile is all kept', async ({page, home, openPhone}) => {
  const {user} = home.world;
  Object.assign(user.biometrics, grown);
  const other = await openPhone();
  // Both forms are open before either is saved, so the second still shows the old surname. If it
  // sent all its fields, Смирнова would be overwritten.
  for (const phone of [page, other]) {
    await signIn(phone, user);
    await press(phone, 'Настройки');
    await press(phone, 'Настройки профиля');
    await says(phone, 'Сохранить');
  }
  await fill(page, 'Фамилия', 'Смирнова');
  await save(page);
  await says(page, 'Данные профиля изменены');
  await fill(other, 'Email', 'new@example.com');
  // The pattern ends with $, so only addresses that end in the profile itself match, not longer
  // ones below it.
  await loseAnswer(other, /v1.profile$/);
  await save(other);
  await says(other, 'Произошла ошибка, повторите позже.');
  await other.waitForTimeout(300); // the form learns that there is nothing left to change
  await save(other);
  await says(other, 'Данные профиля изменены');
  expect(user.profile).toMatchObject({lastName: 'Смирнова', email: 'new@example.com'});

  await page.reload();
  await press(page, 'Весы в ванной');
  await press(page, 'Отслеживайте успехи');
  // The body type changes after the form was opened. Saving the weight must leave it alone, so the
  // form may not send back the older value it has loaded.
  Object.assign(user.biometrics, {bodyType: 'ATHLETIC'});
  await fill(page, 'Вес', '65');
  await save(page);
  await says(page, 'Цель 65 кг');
  // The form takes kilograms and the home keeps a thousand times that: 65 becomes 65000.
  expect(user.biometrics).toMatchObject({bodyType: 'ATHLETIC', targetWeight: 65_000});
});

journey('a tap meets the card that was there, not the one that has just moved under the finger', async at => {
  const {page, home} = at;
  const {user, tuya} = home.world;
  // Three appliances are left, and the humidifier has to shift when the kettle goes.
  user.devices = user.devices.filter(({id}) => ['kettle', 'purifier', 'humidifier'].includes(id));
  await signIn(page, user);
  const power = page.getByRole('switch', {name: 'Питание: Увлажнитель'});
  await power.waitFor();
  await page.waitForTimeout(500); // the cards learn what the appliances do, and grow
  const before = (await power.boundingBox()) ?? {x: 0, y: 0};
  const place = async () => (await power.boundingBox()) ?? before; // none while another page covers it
  const isOn = tuya.stateOf('humidifier').switch;

  await press(page, 'Настройки');
  // The kettle disappears while the settings cover the cards, and the new list is held back. The
  // cards therefore come back in their old places and move only when list is called.
  user.devices = user.devices.filter(({id}) => id !== 'kettle');
  const list = await holdBackList(page);
  await press(page, 'Назад');
  await settled(page);
  // From here the page's time passes only through runFor, so the move can be caught at its start.
  await pauseClock(page);
  await list();
  // One millisecond passes per look, so the loop ends as soon as the switch has left its old
  // height.
  await until(page, async () => {
    await page.clock.runFor(1);
    return (await place()).y !== before.y;
  });
  const {x, y} = await place();
  await page.clock.runFor(100); // a finger is no faster
  // The point lies 60 to the left of the switch, on the card beside it. A tap that got through
  // would open a page or change the switch, and the checks below rule out both.
  await page.mouse.click(x - 60, y + 16);
  await page.clock.resume();
  await page.waitForTimeout(500);
  expect(await page.getByRole('button', {name: 'Назад'}).count()).toBe(0);
  expect(tuya.stateOf('humidifier').switch).toBe(isOn);
  // Once things have come to rest the same switch must work, so the tap above was held off and the
  // card was not dead.
  await power.click();
  await until(page, () => tuya.stateOf('humidifier').switch !== isOn);
});

journey('a card that moves under a finger which is down already still opens its page', async at => {
  const {page, home} = at;
  await signIn(page, home.world.user);
  const card = page.getByRole('button', {name: /^Кофеварка/});
  await card.hover();
  // The pointer already rests on the card, and the shield must be gone before the button goes
  // down, or the press would never reach the card.
  await settled(page);
  await page.mouse.down();
  // Resizing moves the cards and brings the shield back between press and release. The release
  // must still count for the card on which the press began.
  await page.setViewportSize({width: 380, height: 780});
  await page.getByTestId('touch-shield').first().waitFor();
  await page.mouse.up();
  await page.getByRole('button', {name: 'Настройки устройства'}).waitFor({timeout: 5000});
});

journey('the page of an appliance that another phone has removed says so, and leads back', async at => {
  const {page, home} = at;
  const {user, cloud} = home.world;
  await signIn(page, user);
  // The page looks for its appliance every 30 seconds. With the clock installed, those waits are
  // skipped.
  await page.clock.install();
  for (const [id, name] of Object.entries({standardScale: 'Весы в ванной', purifier: 'Очиститель воздуха'})) {
    await press(page, name);
    await press(page, 'Настройки устройства');
    await press(page, 'Имя устройства');
    await says(page, 'Сохранить');

    // Whoever looks for it does so quietly.
    cloud.asked.length = 0;
    // The first look fails and the second succeeds, and neither may trouble the person with a
    // message. The log of requests was emptied just before, so the count after each jump is 1 and
    // then 2.
    cloud.answerNext('GET /v1/devices', 500);
    for (const looks of [1, 2]) {
      await page.clock.fastForward(30_000);
      await until(page, () => cloud.asked.filter(asked => asked === 'GET /v1/devices').length === looks);
    }
    // Leaves time for a further request or a message that would come late, since the two checks
    // below look only once.
    await page.waitForTimeout(300);
    expect(cloud.asked).not.toContain('GET /v1/devices/configuration');
    expect(await page.getByText('Произошла ошибка').count()).toBe(0);

    // The next look, 30 seconds on, no longer finds the appliance, and the open page has to say so
    // by itself.
    user.devices = user.devices.filter(device => device.id !== id);
    await page.clock.fastForward(30_000);
    await says(page, 'Устройство отвязалось');
    await press(page, 'Вернуться назад');
    await page.getByText('Мой дом').filter({visible: true}).waitFor();
  }
});
