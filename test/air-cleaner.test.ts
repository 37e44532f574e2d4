/*
 * Drives the app in a browser while the test changes the world behind it, such as the device's
 * state, the clock or a notification. Each journey signs in, then alternates a press or a change
 * behind the app's back with a wait for the text that must follow. Those waits keep the order,
 * since a later step relies on the page having caught up with the earlier one.
 */
import {journey} from './journey';
import {press, readAndPress} from './press';
import {says} from './says';
import {signIn} from './sign-in';

journey('an air cleaner obeys, goes offline in between, and is started later by a timer', async at => {
  const {page, home} = at;
  const {tuya, clock, user} = home.world;
  await signIn(page, user);
  await page.getByText('Очиститель воздуха', {exact: true}).click();
  await says(page, 'Хорошо');

  tuya.setOnline('purifier', false);
  await says(page, 'Устройство не доступно');
  tuya.setOnline('purifier', true);
  await says(page, 'Хорошо');
  await readAndPress(page, 'Таймер отключения');
  await press(page, 'Время до выключения');
  await page.getByRole('radio', {name: '4 часа'}).click();
  await press(page, 'Установить');
  await says(page, '4:00');

  await press(page, 'Выключить');
  await says(page, 'Включить');
  await readAndPress(page, 'Отсрочка старта');
  await press(page, 'Начало');
  await page.getByLabel('Время', {exact: true}).locator('input').fill('07:30');
  await page.getByRole('button', {name: 'OK'}).click();
  await press(page, 'Установить');
  await says(page, 'Отсрочка старта успешно добавлена!');
  // A full day is enough whatever the hour is now, because the next 07:30 is never more than 24
  // hours away.
  clock.pass(24 * 60 * 60_000);
  await says(page, 'Очищает');
});

journey(
  'an air cleaner that the other phone has removed refuses its orders, and leaves the list',
  async at => {
    const {page, home, openPhone} = at;
    const other = await openPhone();
    // Both phones have the cleaner's page open before one of them removes it, so the first is left
    // with a page for a device that is gone.
    for (const phone of [page, other]) {
      await signIn(phone, home.world.user);
      await phone.getByText('Очиститель воздуха', {exact: true}).click();
      await says(phone, 'Хорошо');
    }
    await press(other, 'Настройки устройства');
    await press(other, 'Удалить устройство');
    await press(other, 'Удалить');
    await press(other, 'Понятно');

    // The list lies behind the open page, hence includeHidden. The count proves that the card is
    // there to begin with; without it, waiting for its removal would also pass if the locator
    // matched nothing.
    const card = page.getByRole('switch', {name: 'Питание: Очиститель воздуха', includeHidden: true});
    expect(await card.count()).toBe(1);
    await press(page, 'Выключить');
    await says(page, 'Произошла ошибка, повторите позже.');
    await card.waitFor({state: 'detached'});
  },
);

journey('an air cleaner that a notification opens is shown as it is now', async ({page, home}) => {
  const {tuya, phone, user} = home.world;
  await signIn(page, user);
  await says(page, 'Очищает');
  await press(page, 'Настройки');
  await says(page, 'Настройки профиля');
  // Changed while another page is in front, so the text expected at the end differs from the
  // "Очищает" seen earlier.
  tuya.change('purifier', {switch: false});
  const message = {notification: {title: 'Фильтр'}, data: {deviceId: 'purifier', deviceType: 'AIR_PURIFIER'}};
  phone.notifications.receive(message, 'hidden');
  phone.notifications.press('Фильтр');
  await says(page, 'Готов к работе');
});

journey(
  'an air cleaner that could not be read yet is waited for, and keeps its timer',
  async ({page, home}) => {
    const {tuya, user} = home.world;
    tuya.change('purifier', {countdown_set: '4h', filter: 80});
    // Refused before signing in, so the app has never read the device when its pages are opened.
    tuya.refused.add('getHomeDetail');
    await signIn(page, user);
    await press(page, 'Очиститель воздуха');
    await press(page, 'Настройки устройства');
    await press(page, 'Сброс ресурса фильтра');
    await says(page, 'Не удалось загрузить данные');
    await press(page, 'Назад');
    await press(page, 'Таймер отключения');
    await says(page, 'Не удалось загрузить данные');
    tuya.refused.clear();
    await press(page, 'Повторить');
    // No time is picked here. The form must have taken the 4 hours from the device, or confirming
    // it would overwrite countdown_set with something else.
    await press(page, 'Установить');
    await press(page, 'Сброс ресурса фильтра');
    await says(page, 'Текущий ресурс фильтра - 80%');
    expect(tuya.stateOf('purifier').countdown_set).toBe('4h');
  },
);
