/*
 * Sends notifications to the phone and presses them while the app is open, hidden or ended, then
 * checks which page they lead to. The world's phone stands in for the system's side, and the page
 * shows what the app makes of a press. The last journey works on the list inside the app, where it
 * holds back frames, answers and the end of a gesture to bring about moments that are hard to hit
 * by chance. Requests and new pages are listened for before the press that causes them.
 */
import {setTimeout} from 'node:timers/promises';
import {drawFinger, tap} from './finger';
import {isBusy} from './is-busy';
import {journey} from './journey';
import {loseAnswer} from './lose-answer';
import {press} from './press';
import {says} from './says';
import {signIn} from './sign-in';
import {SLOW_MS} from './slow-down';
import {swipeOpen} from './swipe-away';
import {until} from './until';

/**
 * It names no device, so a press on it leads to its own text.
 */
const sale = {
  notification: {title: 'Скидки на чайники', body: 'До пятницы'},
  data: {notificationId: 'sale', createDate: '2027-01-01T09:00:00Z'},
};

journey('a pressed notification leads to what it is about', async ({page, home}) => {
  const {user, phone} = home.world;
  const {notifications} = phone;
  await signIn(page, user);
  await says(page, 'Мой дом');

  notifications.receive(sale);
  await until(page, () => notifications.shown.length === 1);
  notifications.press('Скидки на чайники');
  await says(page, 'До пятницы');

  // Arrives while the app is hidden and is pressed at once. Each call starts from whatever page
  // the one before has left open, and that is part of what is tested.
  const come = (title: string, data?: Record<string, string>) => {
    notifications.receive({notification: {title}, data}, 'hidden');
    notifications.press(title);
  };
  come('Ваш чайник', {deviceId: 'kettle', deviceType: 'KETTLE'});
  await says(page, 'Нагреть до');
  // A device that this user doesn't have leads to the main screen. This serves to clear away the
  // pages between two cases.
  const goHome = async () => {
    come('Чужой чайник', {deviceId: 'neighbours', deviceType: 'KETTLE'});
    await page.getByRole('button', {name: 'Назад'}).waitFor({state: 'detached'}); // nothing lies over the main screen
  };
  await goHome();
  await press(page, 'Весы в ванной');
  await press(page, 'Профиль взвешивания');
  await press(page, 'Пол');
  await page.getByRole('radio', {name: 'Женский'}).waitFor();
  come('Чайник снова ваш', {deviceId: 'kettle', deviceType: 'KETTLE'});
  await press(page, 'Настройки устройства'); // the options stay with their page
  await says(page, 'Имя устройства');
  await goHome();
  await press(page, 'Настройки');
  await press(page, 'Политика конфиденциальности');
  come('Кофе готов', {deviceId: 'coffeeMaker', deviceType: 'COFFEE'});
  await says(page, 'Готова к работе');
  await press(page, 'Отсрочка старта');
  await says(page, 'Запустить');
  // The same device again, while the page for its delayed start is open. That page must give way,
  // though the device is already the one shown.
  come('Кофе снова готов', {deviceId: 'coffeeMaker', deviceType: 'COFFEE'});
  await says(page, 'Готова к работе');
  // Without data there is nothing particular to open, so the list of notifications shows.
  come('Есть новости');
  await says(page, 'Очистите чайник');
  // The type contradicts the id, and the page must follow the id. Pages underneath may still be in
  // the document, so only visible text counts as a kettle's page.
  come('Мультиварка по имени чайник', {deviceId: 'multicooker', deviceType: 'KETTLE'});
  await says(page, 'Блокировка устройства');
  expect(await page.getByText('Нагреть до').filter({visible: true}).count()).toBe(0);

  const opened = page.context().waitForEvent('page');
  // Set on the context, since a route of this one page would not cover the requests of a newly
  // opened one. The ending after the hash must be gone from the address that is opened.
  await page.context().route('https://corvane.example/**', route => route.fulfill({body: 'Новинки'}));
  come('Новинки', {broadcastId: 'news', actionUrl: 'https://corvane.example/news#fastlink'});
  const news = await opened;
  await news.waitForURL('https://corvane.example/news');
});

journey(
  'a notification that started the app is followed, after the sign-in or the way to the settings if need be',
  async ({page, home}) => {
    const {user, phone} = home.world;
    const {notifications} = phone;
    notifications.calls.showNotification({
      id: 'kettle',
      title: 'Программа завершена',
      data: {deviceId: 'kettle', deviceType: 'KETTLE', programCookingTime: 5},
    });
    // Pressed when no app is running. The reload stands for the start that follows, so the press
    // has to be remembered until the sign-in is done.
    notifications.press('Программа завершена', 'ended');
    await page.reload();
    await signIn(page, user);
    await says(page, 'Нагреть до');

    notifications.receive(sale, 'hidden');
    notifications.press('Скидки на чайники', 'ended');
    // The app now starts with a request to switch location on. The press must outlast that screen
    // and be followed as soon as the setting changes.
    phone.change({isLocationOn: false});
    await page.reload();
    await page.getByText('Включите геолокацию').waitFor();
    phone.change({isLocationOn: true});
    await says(page, 'До пятницы');
  },
);

journey('whoever signs out leaves no notification for the next person to open', async ({page, home}) => {
  const {user, phone} = home.world;
  const {notifications} = phone;
  await signIn(page, user);
  await says(page, 'Мой дом');
  notifications.receive({notification: {title: 'Ваш чайник'}}, 'hidden');
  notifications.receive(sale);
  await until(page, () => notifications.shown.length === 1);
  await press(page, 'Настройки');
  await press(page, 'Выход из аккаунта');
  await press(page, 'Выйти');
  await until(page, () => notifications.shown.length === 0);
  // Pressing throws when no such notification is left, so this shows that the one received while
  // hidden is gone as well.
  expect(() => notifications.press('Ваш чайник')).toThrow();
});

journey('the list of notifications is read, and cleared row by row', async ({page, home}) => {
  const {user, phone} = home.world;
  const [first] = user.inbox;
  // The second title is a millisecond older and so belongs below the first. Both name a device
  // that the phone doesn't know, which a later step needs.
  user.inbox = ['Прошивка', 'Рецепты'].map((title, index) => ({
    ...(first as (typeof user.inbox)[0]),
    id: title,
    title,
    userDeviceId: 'sold',
    createDate: new Date(Date.UTC(2027, 0, 1) - index).toISOString(),
  }));
  phone.change({remoteConfig: {is_notifications_available_v2: true}});
  await page.reload();
  await signIn(page, user);
  await press(page, 'Разрешить');

  // The list comes before the spinner has taken its first step.
  const frames = await page.evaluateHandle(() => {
    const next = window.requestAnimationFrame;
    const held: FrameRequestCallback[] = [];
    let isHeld = true;
    window.requestAnimationFrame = draw => (isHeld ? held.push(draw) : next(draw));
    return () => {
      isHeld = false;
      for (const draw of held) next(draw);
    };
  });
  await press(page, 'Уведомления');
  await says(page, 'Рецепты');
  await frames.evaluate(release => release());
  await setTimeout(500);
  const spinner = page.getByRole('progressbar', {includeHidden: true}).last().locator('..');
  // The spinner must have faded out even though its first step came after the list.
  expect(await spinner.evaluate(disc => getComputedStyle(disc).opacity)).toBe('0');
  // The cloud marks the entry as read, but the phone gets an error instead of the answer. The list
  // must show it as read all the same.
  await loseAnswer(page, /notificationId=/);
  const listedAnew = page.waitForResponse(/notifications.*offset=0/); // so that it shows as read
  await page.getByText('Рецепты', {exact: true}).last().click();
  await page.getByRole('button', {name: 'Перейти к устройству'}).waitFor();
  await until(page, () => user.inbox[1]?.isRead === true);
  await listedAnew;
  await press(page, 'Назад');

  // The phone doesn't know the device, and asks the cloud for it. Who leaves meanwhile stays where they went.
  await page.getByText('Прошивка', {exact: true}).last().click();
  await page.route('**/v1/devices', async route => {
    await setTimeout(SLOW_MS);
    await route.continue();
  });
  const answered = page.waitForResponse('**/v1/devices');
  await press(page, 'Перейти к устройству');
  await isBusy(page, 'Перейти к устройству');
  await press(page, 'Назад');
  // Awaited only after leaving, so the answer comes when nobody wants it. If it still opened a
  // page, the swipes below would not find their rows.
  await answered;

  const along = async (name: string, ...way: number[]) => {
    // Taken anew for each gesture, as rows move when another is removed.
    const {y} = (await page.getByText(name, {exact: true}).last().boundingBox()) ?? {y: 0};
    return way.map(x => ({x, y}));
  };
  const remove = page.getByRole('group', {name: 'Рецепты'}).getByRole('button', {name: 'Удалить'});
  await swipeOpen(page, 'Рецепты');
  // A trial runs the checks before a click without clicking, and one of them is that the button
  // holds still.
  await remove.click({trial: true}); // once the row has come to rest
  const row = page.getByText('Рецепты', {exact: true}).last();
  await row.click({force: true}); // closes it, and opens nothing
  await row.click({trial: true});
  await drawFinger(page, await along('Рецепты', 340, 330, 300, 250, 190, 120)); // throws it open
  await page.waitForTimeout(300);
  await tap(page, remove);
  await until(page, () => user.inbox.length === 1);

  const last = page.getByText('Прошивка', {exact: true}).last();
  const left = async () => (await last.boundingBox())?.x ?? 0;
  // An open row rests 104 pixels to the left of its closed place, which is measured before the
  // swipe.
  const open = (await left()) - 104;
  await swipeOpen(page, 'Прошивка');
  await until(page, async () => (await left()) === open);
  const further = await along('Прошивка', 350, 300, 250, 200, 150, 100, 50);
  // The same path is drawn twice. Cancelled, it must leave the row open and the entry in place;
  // ended normally, it removes the entry.
  await drawFinger(page, further, 200, 'touchCancel'); // a call comes in
  await until(page, async () => (await left()) === open);
  expect(user.inbox).toHaveLength(1);
  await drawFinger(page, further, 200);
  await page.getByText('пока нет').waitFor();
  await until(page, () => user.inbox.length === 0);
});
