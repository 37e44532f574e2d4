/*
 * Follows the update of a kettle's firmware through failure, retry, a closed app and several tabs.
 * The home decides how the update goes, by `firmware.nature` and `isInReach`, and the pages are
 * checked against it. `startUpdate` walks from the kettle's page to the start, so a journey has to
 * be on that page before calling it. The remote config is changed before a reload, so that the app
 * starts with it.
 */
import type {Page} from 'playwright-core';
import {putAway} from './away';
import {journey} from './journey';
import {openTab} from './open-tab';
import {press} from './press';
import {says} from './says';
import {signIn} from './sign-in';
import {until} from './until';

const startUpdate = async (page: Page) => {
  await press(page, 'Настройки устройства');
  await press(page, 'Обновление ПО');
  await press(page, 'Установить обновление');
};

journey('a kettle whose update has failed is updated at the second try', async ({page, home}) => {
  const {user, wifiKettle, phone} = home.world;
  const {firmware} = wifiKettle;
  phone.change({remoteConfig: {is_software_update_available: true}});
  await page.reload();
  await signIn(page, user);
  await press(page, 'Чайник с Wi-Fi');
  await press(page, 'Настройки устройства');
  // Lost only after the settings are open, so that the question for updates itself fails.
  wifiKettle.isInReach = false;
  await press(page, 'Обновление ПО');
  await says(page, 'Произошла ошибка, повторите позже.');
  // A failed question must not pass for the answer that there is nothing new.
  expect(await page.getByText('На устройстве установлено последнее обновление').count()).toBe(0);
  wifiKettle.isInReach = true;
  // Two steps back, to the kettle's page, where `startUpdate` begins.
  await press(page, 'Назад');
  await press(page, 'Назад');

  firmware.nature = 'failing';
  await startUpdate(page);
  await page.getByText(/^Загрузка обновления... \d+%$/).waitFor();
  await says(page, 'Устройство не обновилось');

  firmware.nature = 'good';
  await press(page, 'Попробовать снова');
  await says(page, 'Обновление устройства...');
  const data = {deviceId: 'coffeeMaker', deviceType: 'COFFEE'};
  // The message arrives while the app is hidden, and pressing it leads away from the running
  // update to the coffee maker.
  phone.notifications.receive({notification: {title: 'Кофе'}, data}, 'hidden');
  phone.notifications.press('Кофе');
  await says(page, 'Готова к работе');
  await press(page, 'Отсрочка старта'); // nothing lies over another appliance's page
  // The app was closed meanwhile.
  await page.reload();
  await press(page, 'Чайник с Wi-Fi');
  await says(page, 'Устройство обновлено');
  await press(page, 'Хорошо');
  expect(firmware.versions.firmwareVer).toBe(2);

  await press(page, 'Настройки устройства');
  await press(page, 'Обновление ПО');
  await says(page, 'На устройстве установлено последнее обновление');
});

journey('an update that two tabs show is installed once, also when one was opened meanwhile', async at => {
  const {page, home} = at;
  const {user, wifiKettle, phone, cloud} = home.world;
  phone.change({remoteConfig: {is_software_update_available: true}});
  await page.reload();
  await signIn(page, user);
  await press(page, 'Чайник с Wi-Fi');
  const before = await openTab(page);
  await press(before, 'Чайник с Wi-Fi');
  await startUpdate(page);
  await page.getByText(/^Загрузка обновления... \d+%$/).waitFor();
  await putAway(page);
  await putAway(before);
  // Both tabs are put away by now, and the installation still has to be ordered. The third tab
  // opens only after that.
  await until(page, () => cloud.asked.includes('POST /v1/commands/ota/apply'));
  await page.waitForTimeout(3000);
  const meanwhile = await openTab(page);
  await press(meanwhile, 'Чайник с Wi-Fi');
  for (const tab of [meanwhile, page, before]) await says(tab, 'Устройство обновлено');
  // Counts the orders of all tabs together: three show the update, one may install it.
  expect(cloud.asked.filter(request => request === 'POST /v1/commands/ota/apply')).toHaveLength(1);
  expect(wifiKettle.firmware.versions.firmwareVer).toBe(2);
});
