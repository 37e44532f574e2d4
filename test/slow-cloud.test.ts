/*
 * Checks how the app behaves while answers are late: forms that are left early, choices made in
 * quick succession, and failures that arrive on another screen. slowDown lets a change reach the
 * cloud at once and holds its answer for SLOW_MS, while tuya.delay slows the vacuum's side. The
 * tests therefore watch home.world for the change itself, and wait another SLOW_MS to see what the
 * late answer does to the page.
 */
import type {Page} from 'playwright-core';
import {choose} from './choose';
import {grown} from './grown';
import {isBusy} from './is-busy';
import {journey} from './journey';
import {press} from './press';
import {says} from './says';
import {fillScenario, openScenarios} from './scenarios';
import {signIn} from './sign-in';
import {SLOW_MS, slowDown} from './slow-down';
import {until} from './until';

/**
 * Presses twice and leaves without waiting for an answer. The double click is what lets the
 * callers check that a form is saved only once.
 */
const save = async (page: Page) => {
  await page.getByRole('button', {name: 'Сохранить', exact: true}).last().dblclick();
  await press(page, 'Назад');
};

journey(
  'who leaves a form before the cloud has answered finds it saved, once, and stays where they went',
  async at => {
    const {page, home} = at;
    const {user} = home.world;
    const field = (name: string) => page.getByLabel(name, {exact: true}).last();
    Object.assign(user.biometrics, grown);
    await signIn(page, user);
    // Switched on after the sign-in, which therefore runs at full speed. Reading stays quick too,
    // since slowDown passes every GET straight on.
    await slowDown(page);

    await press(page, 'Весы в ванной');
    await press(page, 'Отслеживайте успехи');
    await field('Вес').fill('65');
    await save(page);
    await says(page, 'Цель 65 кг');
    await press(page, 'Назад');

    await press(page, 'Кухонные весы');
    await press(page, 'Мои продукты');
    await press(page, 'Добавить продукты');
    const values = {Название: 'Сырники', Белки: '18', Жиры: '3', Углеводы: '18', 'Ккал на 100г': '183'};
    for (const [name, value] of Object.entries(values)) await field(name).fill(value);
    await save(page);
    await press(page, 'Добавить продукты');
    // A second form is filled in while the answer to the first may still be on its way. That
    // answer must neither close this form nor clear what was typed.
    await field('Название').fill('Блины');
    await until(page, () => user.products.length > 0);
    // The cloud has the product already, but the page hears of it up to 1500 ms later. Only after
    // that wait does the unchanged field prove anything.
    await page.waitForTimeout(SLOW_MS);
    expect(await field('Название').inputValue()).toBe('Блины');
    await press(page, 'Назад');
    await says(page, 'Сырники');
    // An array is matched by its length as well, so a second product from the double click would
    // fail here.
    expect(user.products).toMatchObject([{name: 'Сырники', shared: false}]);
    await press(page, 'Назад');
    await press(page, 'Назад');

    await press(page, 'Настройки');
    await press(page, 'Настройка комнат');
    // Counted beforehand, so that the double click may add exactly one room to however many there
    // were.
    const rooms = user.rooms.length;
    await press(page, 'Добавить комнату');
    await field('Название комнаты').fill('Балкон');
    await save(page);
    await says(page, 'Балкон');
    expect(user.rooms).toHaveLength(rooms + 1);
    // The room is in the list, yet its message is not shown to somebody who has left the form.
    expect(await page.getByText('Комната создана').count()).toBe(0);
    await press(page, 'Назад');

    await press(page, 'Настройки профиля');
    await field('Имя').fill('Мария');
    await save(page);
    await until(page, () => user.profile.firstName === 'Мария');
    await press(page, 'Техническая поддержка');
    await page.waitForTimeout(SLOW_MS);
    expect(await page.getByText('Данные профиля изменены').count()).toBe(0);
  },
);

journey(
  'a cleaning scenario that is saved slowly closes no form that was opened meanwhile',
  async ({page, home}) => {
    const {tuya, user} = home.world;
    await signIn(page, user);
    await openScenarios(page);
    await fillScenario(page);
    // The delay starts only once the form is filled, so that just the saving and what follows it
    // are slow.
    tuya.delay = SLOW_MS;
    await press(page, 'Добавить сценарий');
    await press(page, 'Назад');
    await press(page, 'Добавить');
    await choose(page, 'Повтор', 'Выходные дни');
    await says(page, 'Сценарий пылесоса успешно добавлен!');
    // The save has been reported by now. The extra wait gives a belated closing time to happen
    // before the second form is looked at again.
    await page.waitForTimeout(SLOW_MS);
    await says(page, 'Выходные дни');
  },
);

journey('a slow cloud leaves no press without a sign, and no failure untold', async ({page, home}) => {
  const {user, cloud} = home.world;
  Object.assign(user.biometrics, grown);
  await signIn(page, user);
  await slowDown(page);
  await press(page, 'Весы в ванной');
  await press(page, 'Измерить вес');
  await press(page, 'Готово');
  await isBusy(page, 'Готово');
  // While one answer is being saved, the opposite one can not be given.
  expect(await page.getByRole('button', {name: 'Не сохранять данные'}).isDisabled()).toBe(true);
  await press(page, 'Назад');

  // Of two choices the last one holds, though the first is still under way.
  await press(page, 'Чайник с Wi-Fi');
  await press(page, 'Настройки устройства');
  await press(page, 'Управление размещением');
  await press(page, 'Спальня');
  await press(page, 'Кухня');
  // 500 ms is well under the 1500 ms that an answer takes, so the tick must move before the cloud
  // has confirmed even the first choice.
  await page.getByRole('checkbox', {name: 'Кухня', checked: true}).waitFor({timeout: 500});
  const room = () => user.devices.find(({id}) => id === 'wifiKettle')?.roomId;
  // until looks about every 50 ms, so the bedroom has to stand for a while before the kitchen
  // replaces it. Two changes sent together could slip past this check.
  await until(page, () => room() === 'bedroom');
  await until(page, () => room() === 'kitchen');
  // Three pages were opened on the way here, so three steps lead back. The words only say which
  // page is left.
  for (const _ of ['room', 'settings', 'kettle']) await press(page, 'Назад');

  await press(page, 'Настройки');
  await press(page, 'Настройка комнат');
  await press(page, 'Спальня');
  await press(page, 'Удалить комнату');
  await press(page, 'Удалить');
  await isBusy(page, 'Удалить комнату');
  await press(page, 'Назад');
  await press(page, 'Назад');

  await press(page, 'Техническая поддержка');
  const text = page.getByRole('textbox', {name: 'Текст обращения'});
  await text.fill('Чайник не греет воду выше сорока градусов');
  // The refusal is held back like any other answer, so it arrives after the form was left. The
  // message must then appear on the screen that is open.
  cloud.answerNext('POST /v1/feedback', 500);
  await press(page, 'Отправить');
  await press(page, 'Назад');
  await says(page, 'Не удалось отправить обращение');
});
