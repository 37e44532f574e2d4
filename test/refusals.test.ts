import type {Page} from 'playwright-core';
import {journey} from './journey';
import {press} from './press';
import {says} from './says';
import {signIn} from './sign-in';

/** A cloud that reads to nobody while it refuses. */
const refusing = async (page: Page, status: number) => {
  const cloud = {refuses: true};
  await page.route(/\/v1\//, route => {
    const isReading = route.request().method() === 'GET' || /searchRecipe/.test(route.request().url());
    return cloud.refuses && isReading ? route.fulfill({status, json: {code: 'No'}}) : route.fallback();
  });
  return cloud;
};

const ofKettle = ['Чайник с Wi-Fi', 'Настройки устройства'];

/** The way to each page that waits for the cloud, and what it says once it has been answered. */
const pages: [way: string[], answered: string][] = [
  [['Настройки', 'Настройки профиля'], 'Согласие на рекламные рассылки'],
  [['Настройки', 'Настройка комнат'], 'Кухня'],
  [['Настройки', 'Поделиться устройствами', 'Чайник с Wi-Fi'], 'Список пользователей\nпока пуст'],
  [['Уведомления'], 'Очистите чайник'],
  [[...ofKettle, 'Обновление ПО'], 'Текущая версия ПО'],
  [[...ofKettle, 'История'], 'Истории пока нет'],
  [['Скороварка', 'Книга рецептов'], 'Первые блюда'],
  [['Весы в ванной', 'История взвешиваний'], 'У вас пока что\nнет истории'],
  [['Весы в ванной'], 'Для отображения данных заполните профиль'],
  [['Кухонные весы', 'Мои продукты'], 'Список продуктов пуст'],
];

journey(
  'what the cloud refuses to tell no page waits for: it says so, and asks again when somebody wants it',
  async ({page, home}) => {
    home.world.phone.settings.remoteConfig = {
      is_notifications_available_v2: true,
      is_recipes_available: true,
      is_share_devices_available_v2: true,
      is_software_update_available: true,
    };
    await page.reload();
    await signIn(page, home.world.user);
    await press(page, 'Разрешить');
    await press(page, 'Скороварка');
    await press(page, 'Назад');
    await page.evaluate(() => localStorage.removeItem('rooms'));
    const cloud = await refusing(page, 403);
    await page.reload();

    for (const [way, answered] of pages) {
      cloud.refuses = true;
      for (const name of way) await press(page, name);
      await page.getByRole('button', {name: 'Повторить'}).last().waitFor();
      cloud.refuses = false;
      await press(page, 'Повторить');
      await says(page, answered);
      for (const _ of way) await press(page, 'Назад');
    }
  },
  120_000,
);

journey('whoever has no list of devices can still do all that needs none', async ({page, home}) => {
  const cloud = await refusing(page, 422);
  await signIn(page, home.world.user);
  await press(page, 'Настройки');
  await press(page, 'Настройки профиля');
  await press(page, 'Удалить аккаунт');
  await press(page, 'Отмена');
  await press(page, 'Назад');
  await press(page, 'Назад');
  expect(await page.getByText('Добавьте свое первое устройство').count()).toBe(0);
  cloud.refuses = false;
  await press(page, 'Повторить');
  await says(page, 'Кофеварка');
});
