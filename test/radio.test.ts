/*
 * Takes away the adapter, the kettle or the whole home while the app is in use, and checks that
 * the page names the trouble and recovers. The first two journeys work on the kettle over
 * Bluetooth and start from its open page; the last stops and restarts the home, and so also covers
 * the kettle with Wi-Fi on the main screen.
 */
import {type At, journey} from './journey';
import {press, pressPower, readAndPress} from './press';
import {says} from './says';
import {signIn} from './sign-in';

/** What the app asks all the time. */
const READ = 6;

const openKettle = async ({page, home}: At) => {
  await signIn(page, home.world.user);
  await page.getByText('Чайник', {exact: true}).click();
  await says(page, 'Готов к работе');
};

journey('Bluetooth goes off in the middle of a command, and on again', async at => {
  const {page, home} = at;
  const {kettle, phone} = home.world;
  await openKettle(at);
  const obey = kettle.write;
  // Lets the regular questions through by the third element of the message, and turns the adapter
  // off at the first message of another kind. That command never reaches the kettle, so the app
  // loses the radio while it waits for an answer.
  kettle.write = (...message) => {
    if (message[1][2] === READ) obey(...message);
    else phone.change({adapter: 'off'});
  };
  await press(page, 'Включить');
  await says(page, 'Включите Bluetooth на своем устройстве');

  // Has to come before the adapter is on again, or the next command would turn it off once more.
  kettle.write = obey;
  phone.change({adapter: 'on'});
  await says(page, 'Готов к работе');
  await press(page, 'Включить');
  await says(page, 'Нагревает');
});

journey('a kettle that was carried away is connected again once it is back', async at => {
  const {page, home} = at;
  const {kettle} = home.world;
  await openKettle(at);
  kettle.isInReach = false;
  await says(page, 'Недоступен');

  await readAndPress(page, 'Переподключиться');
  await says(page, 'Ошибка подключения');
  // One failed attempt may leave no more than one dialog, or the press on OK would uncover
  // another.
  expect(await page.getByRole('alertdialog').count()).toBe(1);
  await press(page, 'OK');

  kettle.isInReach = true;
  await readAndPress(page, 'Переподключиться');
  await says(page, 'Готов к работе');
});

journey('cloud and radio go away together, and everything comes back by itself', async ({page, home}) => {
  const wifiKettle = page.getByRole('button', {name: /^Чайник с Wi-Fi/});
  await signIn(page, home.world.user);
  await wifiKettle.getByText('Нагревает').waitFor();
  await home.stop();
  await pressPower(page, 'Чайник с Wi-Fi');
  await says(page, 'Произошла ошибка, повторите позже.');
  // The page is opened while the home is still away, so it has to connect by itself once the home
  // has started.
  await page.getByText('Чайник', {exact: true}).click();
  await home.startAgain();
  await says(page, 'Готов к работе');

  const lines: string[] = [];
  // Listens only from here on, so that lines holds the sockets opened during the second outage and
  // none from before.
  page.on('websocket', line => lines.push(line.url()));
  await home.stop();
  await says(page, 'Включите Bluetooth на своем устройстве');
  await page.waitForTimeout(2500); // in which the app looks for the home
  expect(lines).toEqual([]); // Firefox would hold back the next one
  await home.startAgain();
  await says(page, 'Готов к работе');
  await press(page, 'Назад');
  await wifiKettle.getByText('Нагревает').waitFor();
});
