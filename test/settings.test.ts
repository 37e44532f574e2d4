import {journey} from './journey';
import {press} from './press';
import {signIn} from './sign-in';

journey('somebody darkens the app, lightens it again and signs out for good', async ({page, home}) => {
  const {cloud, user} = home.world;
  await signIn(page, user);
  await press(page, 'Настройки');
  await press(page, 'Настройки приложения');
  await press(page, 'Тема приложения');

  const choose = async (name: string) => {
    await page.getByRole('radio', {name}).click();
    await page.getByRole('radio', {name, checked: true}).waitFor();
    return page.getByRole('radio', {name}).evaluate(row => getComputedStyle(row).backgroundColor);
  };
  expect(await choose('Тёмная')).toBe('rgb(26, 26, 26)');
  expect(await choose('Светлая')).toBe('rgb(255, 255, 255)');

  await press(page, 'Назад');
  await press(page, 'Назад');
  await press(page, 'Выход из аккаунта');
  const answer = page.waitForResponse(/logout/);
  await press(page, 'Выйти');
  await page.getByRole('button', {name: 'Войти', exact: true}).waitFor();
  // The cloud ends a session only under its own bearer.
  expect((await answer).status()).toBe(200);
  expect(cloud.sessions).toEqual([]);

  await page.reload();
  await page.getByRole('button', {name: 'Войти', exact: true}).waitFor();
});

journey('a new user allows notifications, and later does without the advertising', async ({page, home}) => {
  const {cloud, phone, user} = home.world;
  phone.change({remoteConfig: {is_notifications_available_v2: true}, missing: ['notifications']});
  await page.reload();
  await signIn(page, user);
  await press(page, 'Разрешить');

  await press(page, 'Настройки');
  await press(page, 'Настройки приложения');
  await press(page, 'Уведомления');
  await page.getByRole('switch', {name: 'PUSH-УВЕДОМЛЕНИЯ', checked: true}).waitFor();
  expect([...cloud.pushTokens]).toEqual([[phone.pushToken, user]]);

  await page.getByRole('checkbox', {name: 'Рекламные уведомления'}).click();
  const change = page.waitForRequest(request => request.method() === 'PUT');
  await press(page, 'Да');
  await page.getByRole('checkbox', {name: 'Рекламные уведомления', checked: false}).waitFor();
  expect((await change).postDataJSON()).toEqual({isMarketingNotificationEnabled: false});
});
