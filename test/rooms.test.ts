/*
 * Works on the list of rooms from the settings and compares it with user.rooms, the cloud's own
 * record. Besides the plain way of adding, renaming and deleting, the journeys cover an answer
 * that gets lost, a list that lags behind and changes made by another phone, which are written
 * straight into the record without a request from the page.
 */
import {journey} from './journey';
import {loseAnswer} from './lose-answer';
import {press} from './press';
import {signIn} from './sign-in';

journey('a room is added, renamed and deleted, and its devices move to another', async ({page, home}) => {
  const {user} = home.world;
  // Reads the record anew at each call; before, on the other hand, is a new array that later
  // changes to the rooms leave alone.
  const roomNames = () => user.rooms.map(({roomName}) => roomName);
  const field = page.getByRole('textbox', {name: 'Название комнаты'});
  const isRefused = (reason: string) => page.getByText(reason).waitFor();
  const before = roomNames();

  await signIn(page, user);
  await press(page, 'Настройки');
  await press(page, 'Настройка комнат');
  await press(page, 'Добавить комнату');
  // Differs from the existing "Кухня" in spaces and case only, and is refused all the same.
  await field.fill(' кухня ');
  await press(page, 'Сохранить');
  await isRefused('У вас уже есть комната с таким именем');
  await field.fill(' Балкон ');
  await loseAnswer(page, /v1.rooms$/);
  await field.press('Enter');
  await isRefused('Произошла ошибка, повторите позже.');
  // Saves the same name a second time after the error. The list checked below must hold "Балкон"
  // once, whatever became of the first attempt.
  await press(page, 'Сохранить');
  await page.getByText('Комната создана').waitFor();
  // The name is kept without the spaces typed around it.
  expect(roomNames()).toEqual([...before, 'Балкон']);
  await press(page, 'Хорошо');

  await press(page, 'Балкон');
  await field.fill('');
  await press(page, 'Сохранить');
  await isRefused('Имя комнаты не может быть пустым');
  await field.fill('Терраса');
  await press(page, 'Сохранить');
  await page.getByText('Комната переименована').waitFor();
  expect(roomNames()).toEqual([...before, 'Терраса']);
  await press(page, 'Хорошо');

  await press(page, 'Кухня');
  await press(page, 'Удалить комнату');
  await press(page, 'Удалить');
  // The field belongs to the room's page, so its going shows that the deletion is through and the
  // record can be read.
  await field.waitFor({state: 'detached'});
  expect(roomNames()).toEqual([...before.filter(name => name !== 'Кухня'), 'Терраса']);

  await press(page, 'Назад');
  await page.goBack(); // the browser's own button does the same
  // The multicooker's card must name a room that is still there after the kitchen is gone.
  await page
    .getByRole('button', {name: /^Мультиварка/})
    .getByText('Спальня')
    .waitFor();
});

journey(
  'whoever goes back from a new room cannot add it again, also before the list has it',
  async ({page, home}) => {
    const {user, cloud} = home.world;
    await signIn(page, user);
    await press(page, 'Настройки');
    await press(page, 'Настройка комнат');
    await press(page, 'Добавить комнату');
    await page.getByRole('textbox', {name: 'Название комнаты'}).fill('Балкон');
    // The next reading of the list is refused, so the page can't learn of the new room from there
    // when the same name is saved again.
    cloud.answerNext('GET /v1/rooms', 403);
    await press(page, 'Сохранить');
    await page.getByText('Комната создана').waitFor();
    await page.goBack();
    await press(page, 'Сохранить');
    await page.getByText('У вас уже есть комната с таким именем').waitFor();
    expect(user.rooms.filter(({roomName}) => roomName === 'Балкон')).toHaveLength(1);
  },
);

journey('the page of a room that another phone has deleted leads to the list', async ({page, home}) => {
  const {user} = home.world;
  await signIn(page, user);
  await press(page, 'Настройки');
  const listed = page.waitForResponse('**/v1/rooms');
  await press(page, 'Настройка комнат');
  // The page must have the old list before the room vanishes from the record, or there would be no
  // "Спальня" to press.
  await listed;
  user.rooms = user.rooms.filter(({roomName}) => roomName !== 'Спальня');
  await press(page, 'Спальня');
  // The stale entry has to go as well; the press after it works only if the page has led back to
  // the list.
  await page.getByRole('button', {name: 'Спальня'}).waitFor({state: 'detached'});
  await press(page, 'Добавить комнату');
});

journey('what another phone has put into a new room is shown there', async ({page, home}) => {
  const {user} = home.world;
  await signIn(page, user);
  await press(page, 'Настройки');
  user.rooms.push({id: 'balcony', roomName: 'Балкон'});
  for (const device of user.devices) if (device.id === 'wifiKettle') device.roomId = 'balcony';
  await press(page, 'Назад');
  // The device was moved in the record alone, so the card can say "Балкон" only if the page reads
  // both rooms and devices again on the way back.
  await page
    .getByRole('button', {name: /^Чайник с Wi-Fi/})
    .getByText('Балкон')
    .waitFor({timeout: 5000});
});
