import type {At} from './journey';
import {press} from './press';
import {says} from './says';
import {signIn} from './sign-in';

const ofKettle = ['Чайник с Wi-Fi', 'Настройки устройства'];

/** The way to each page that waits for the cloud, and what it says to somebody who has nothing but appliances. */
export const cloudPages: [way: string[], answered: string][] = [
  [['Настройки', 'Настройки профиля'], 'Согласие на рекламные рассылки'],
  [['Настройки', 'Настройка комнат'], 'У вас пока что'],
  [['Настройки', 'Поделиться устройствами', 'Чайник с Wi-Fi'], 'Список пользователей\nпока пуст'],
  [['Уведомления'], 'Уведомлений\nпока нет'],
  [[...ofKettle, 'Обновление ПО'], 'Текущая версия ПО'],
  [[...ofKettle, 'История'], 'Истории пока нет'],
  [['Скороварка', 'Книга рецептов'], 'Первые блюда'],
  [['Весы в ванной', 'История взвешиваний'], 'У вас пока что\nнет истории'],
  [['Весы в ванной'], 'Для отображения данных заполните профиль'],
  [['Кухонные весы', 'Мои продукты'], 'Список продуктов пуст'],
];

/** Signs in somebody who has nothing but appliances, to an app in which all these pages are open. */
export const signInWithLittle = async ({page, home}: At) => {
  const {phone, user} = home.world;
  phone.settings.remoteConfig = {
    is_notifications_available_v2: true,
    is_recipes_available: true,
    is_share_devices_available_v2: true,
    is_software_update_available: true,
  };
  Object.assign(user, {rooms: [], inbox: []});
  await page.reload();
  await signIn(page, user);
  await press(page, 'Разрешить');
  await says(page, 'Скороварка');
};
