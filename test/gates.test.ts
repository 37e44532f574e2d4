/*
 * Leads a kettle through what can bar Bluetooth, one obstacle after the other, by changing the
 * simulated phone under the open page.
 */
import {journey} from './journey';
import {press} from './press';
import {says} from './says';
import {signIn} from './sign-in';

journey('a kettle waits for the Bluetooth permission, and for the adapter', async ({page, home}) => {
  const {phone, user} = home.world;
  // Both obstacles exist from the start; the permission has to be asked for first.
  phone.change({missing: ['bluetoothScan'], answer: 'denied', adapter: 'off'});
  await signIn(page, user);
  await page.getByText('Чайник', {exact: true}).click();

  await says(page, 'Разрешите управлять Bluetooth-подключениями');
  await press(page, 'Далее');
  await press(page, 'Настройки$');
  // The list grows with each visit, so the later check expects 'app' twice.
  expect(phone.openedSettings).toEqual(['app']);

  phone.change({answer: 'granted'});
  await press(page, 'Далее');
  await says(page, 'Включите Bluetooth на своем устройстве');
  phone.change({adapter: 'on'});
  // Nothing is pressed here: the app has to notice the adapter by itself.
  await says(page, 'Готов к работе');
  phone.change({adapter: 'unauthorized'}); // so an iPhone says that the app may not use it
  await press(page, 'Далее');
  expect(phone.openedSettings).toEqual(['app', 'app']);
  phone.change({adapter: 'off'});
  await says(page, 'Включите Bluetooth на своем устройстве');
  await press(page, 'Закрыть');
  await page.getByRole('tab', {name: 'Кухня'}).waitFor();
});
