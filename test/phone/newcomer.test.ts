/*
 * Tells three stories through the app's screens: heating a kettle, starting a multicooker, and a
 * new user's way from the first device to signing out. Each story signs in, works by the Russian
 * labels that a person would read, and then compares the home's appliances with what the screen
 * says. Presses wait for their button, so the steps need no pauses of their own, but their order
 * has to follow the app's pages.
 */
import {RUNNING, STANDBY} from '../../home/appliances/kettle-body';
import {phoneJourney} from './phone-journey';
import {signIn} from './sign-in';

phoneJourney('a kettle heats over Bluetooth, and stops', async ({phone, home}) => {
  const {user, kettle} = home.world;
  await signIn(phone, user);
  // Names are patterns matched from the start of a label; the lookahead passes over one that goes
  // on with " с".
  await phone.press('Чайник(?! с)');
  await phone.press('Зелёный чай');
  await phone.readAndPress('Включить');
  await phone.says('Нагревает');
  // Looked at only after the screen has changed, as the command needs time to reach the appliance.
  expect(kettle.water).toMatchObject({state: RUNNING, temperature: 80});
  await phone.readAndPress('Выключить');
  await phone.says('Готов к работе');
  expect(kettle.water.state).toBe(STANDBY);
});

phoneJourney('a multicooker takes a program', async ({phone, home}) => {
  const {user, cooker} = home.world;
  await signIn(phone, user);
  await phone.press('Скороварка');
  await phone.press('Выберите программу');
  await phone.press('Рис');
  await phone.press('Выбрать');
  await phone.press('Установить программу');
  await phone.readAndPress('Включить');
  await phone.says('Готовит');
  expect(cooker.body.food).toMatchObject({program: 1, cookMinutes: 35});
});

phoneJourney('somebody new adds a kettle, boils water in it, and signs out', async ({phone, home}) => {
  const {user, users, newKettle} = home.world;
  // Keeps the other user's password but owns nothing. It must be among the home's users before
  // `signIn`.
  const fresh = {...user, phoneNumber: '79990000000', devices: [], rooms: []};
  users.push(fresh);
  await signIn(phone, fresh);
  await phone.press('Добавить устройство');
  await phone.press('Найти доступные устройства');
  await phone.press('Чайник');
  await phone.press('Продолжить');
  await phone.says('Найденные устройства');
  // The same label as before, now on the page of devices found nearby.
  await phone.press('Чайник');
  await phone.says('Устройство подключено');
  await phone.press('Продолжить');
  await phone.type('Придумайте название', 'Мой чайник');
  await phone.press('Продолжить');
  await phone.press('Добавить комнату');
  await phone.type('Название комнаты', 'Кухня');
  await phone.press('Сохранить');
  await phone.press('Кухня');
  await phone.press('Выбрать');
  await phone.says('Устройство добавлено');
  await phone.press('Хорошо');

  await phone.press('Мой чайник');
  await phone.readAndPress('Включить');
  await phone.says('Нагревает');
  expect(newKettle.water.state).toBe(RUNNING);
  // The app spends a second in the background while the kettle heats, and must still be able to
  // stop it afterwards.
  await phone.pocket(1000);
  await phone.readAndPress('Выключить');
  await phone.says('Готов к работе');
  phone.back();

  await phone.says('Мой дом');
  await phone.press('Настройки');
  await phone.press('Выход из аккаунта');
  // This question is a dialog of the system, so it is answered through the phone's queue and not
  // by a press on a view.
  await phone.answer('Выйти');
  await phone.says('Регистрация');
});
