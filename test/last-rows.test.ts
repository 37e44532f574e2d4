/*
 * Opens several long pages on a small screen, scrolls each to its end and checks that the last row
 * is clear of the strip that Android's buttons take up. The strip is simulated through the
 * browser's safe area insets, set before the page is reloaded.
 */
import {journey} from './journey';
import {press} from './press';
import {settled} from './settled';
import {signIn} from './sign-in';

/** Three buttons that Android draws over the lower edge of the page. */
const ANDROIDS_BUTTONS = 48;
const HEIGHT = 640;

journey('what a page ends with lies above the phone’s own buttons', async ({page, home}) => {
  const {user} = home.world;
  // Rooms 0 to 13, enough to make the lists longer than the screen; «Комната 13» is the last.
  for (const number of Array(14).keys()) user.rooms.push({id: `${number}`, roomName: `Комната ${number}`});
  const phone = await page.context().newCDPSession(page);
  const insets = {bottom: ANDROIDS_BUTTONS, bottomMax: ANDROIDS_BUTTONS};
  await phone.send('Emulation.setSafeAreaInsetsOverride', {insets});
  await page.setViewportSize({width: 360, height: HEIGHT});
  await page.reload();
  await signIn(page, user);
  const lastOf = {
    'Настройки, Настройка комнат': 'Добавить комнату',
    'Чайник с Wi-Fi, Настройки устройства, Управление размещением': 'Комната 13',
    'Робот-пылесос, Настройки устройства, Сценарии уборки, Добавить': 'Добавить сценарий',
    Вафельница: 'Отсрочка старта',
    Поилка: 'Сбросить: до очистки устройства',
  };
  const covered: string[] = [];
  for (const [path, last] of Object.entries(lastOf)) {
    const way = path.split(', ');
    for (const name of way) await press(page, name);
    const row = page.getByRole('button', {name: last}).last();
    await row.waitFor({state: 'attached'});
    await settled(page);
    // The wheel scrolls what lies under the mouse, so it is put over the middle of the page first.
    await page.mouse.move(180, 300);
    await page.mouse.wheel(0, 5000);
    await page.waitForTimeout(300);
    // A row without a box counts as covered: 640 + 0 is more than 640 - 48 = 592.
    const {y, height} = (await row.boundingBox()) ?? {y: HEIGHT, height: 0};
    if (y + height > HEIGHT - ANDROIDS_BUTTONS) covered.push(last);
    // One step back for each step in, so that the next way starts from the main screen again.
    for (const _ of way) await press(page, 'Назад');
  }
  expect(covered).toEqual([]);
});
