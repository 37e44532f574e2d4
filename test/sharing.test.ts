/*
 * Follows a shared kettle through two accounts: the owner makes a link, a guest accepts it and
 * uses the kettle, and the owner takes it back. Three pages run side by side: the owner's, the
 * guest's, and a late one that opens the same link. What happens on one is checked on another and
 * in home.world, so the order of the steps is the story itself.
 */
import type {Page} from 'playwright-core';
import {journey} from './journey';
import {press} from './press';
import {says} from './says';
import {signIn} from './sign-in';

const shareKettle = async (page: Page) => {
  await press(page, 'Настройки');
  await press(page, 'Поделиться устройствами');
  await press(page, 'Чайник с Wi-Fi');
  // Only the first request gets the empty object, because the route is good for one use. The
  // second press goes past it and receives a real link, so the helper covers the failure and the
  // recovery.
  await page.route('**/share/link?*', route => route.fulfill({json: {}}), {times: 1});
  await press(page, 'Поделиться устройством');
  await says(page, 'Произошла ошибка, повторите позже.'); // there is no link to share
  await press(page, 'Поделиться устройством');
  await says(page, 'Готово! Вы можете поделиться ссылкой');
};

journey(
  'a kettle is shared with another account, and taken back while it is in use',
  async ({page, home, openPhone}) => {
    const {user, guest, cloud, phone} = home.world;
    phone.change({remoteConfig: {is_share_devices_available_v2: true}});
    await page.reload();
    await signIn(page, user);
    await shareKettle(page);
    // Writing to the clipboard is allowed before the press that copies the link.
    await page.context().grantPermissions(['clipboard-write']);
    await press(page, 'Поделиться ссылкой'); // this browser has no sheet for it
    await says(page, 'Ссылка скопирована');
    // The link is put together from the first invitation the cloud holds, so the test need not
    // read the clipboard.
    const [token] = cloud.invitations.keys();
    const link = `${home.url}/share?token=${token}`;

    const other = await openPhone();
    // The link is opened before anybody has signed in, so the invitation has to outlast the
    // sign-in form.
    await other.goto(link);
    await signIn(other, guest);
    await says(other, 'Гостевое устройство подключено');
    await press(other, 'Продолжить');
    await other.getByRole('textbox').last().fill('Чайник Анны');
    await press(other, 'Продолжить');
    await press(other, 'Спальня');
    await press(other, 'Выбрать');
    await says(other, 'Устройство добавлено');
    // The name and the room are the guest's own choice, and the kettle is marked as not owned.
    expect(guest.devices).toMatchObject([{name: 'Чайник Анны', roomId: 'bedroom', isOwner: false}]);

    await other.goto(link); // starts the app anew
    await says(other, 'Гостевое устройство подключено');
    await other.goto(home.url);
    await press(other, 'Чайник Анны');
    await says(other, 'Нагревает');

    // The same guest on a fresh phone is told that the link is used up, whereas the phone that
    // accepted it was still told that the kettle is connected.
    const late = await openPhone();
    await late.goto(link);
    await signIn(late, guest);
    await says(late, 'Ссылка более неактивна. Запросите ссылку повторно и попробуйте ещё раз');
    await press(late, 'Закрыть');

    await page.goBack();
    await press(page, 'Назад');
    await press(page, 'Чайник с Wi-Fi');
    await says(page, 'Борис С.');
    await page.getByRole('button', {name: 'Удалить'}).last().click();
    await press(page, 'Удалить');
    await press(page, 'Готово');
    await says(page, 'Список пользователей\nпока пуст');
    // The guest's page has stayed on the kettle since it was seen heating. Nothing is pressed
    // there, so the news of the removal has to arrive by itself.
    await says(other, 'Устройство отвязалось');
    await press(other, 'Вернуться назад');
    await other.getByText('Мой дом').waitFor();
    expect(await other.getByText('Чайник Анны').count()).toBe(0);
  },
);
