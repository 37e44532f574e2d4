/*
 * Drives the kettle's page in a browser against a simulated home and compares what the page shows
 * with what the kettle and the cloud have recorded. A journey hands over the page and
 * `home.world`; most of them sign in and open the kettle through `openKettle`, or through
 * `openLit` and `openDial`, which build on it. Control runs both ways: presses on the page end up
 * in `kettle.water`, while `kettle.press()`, `isInReach` and `clock.pass` change the home and the
 * page has to follow. The two sides answer in their own time, so a state is awaited with `says` or
 * `until` before a plain `expect` reads it.
 */
import type {Page} from 'playwright-core';
import {createKettle} from '../home/appliances/kettle';
import {BOIL, HEAT, LIGHT, RUNNING, STANDBY} from '../home/appliances/kettle-body';
import {listed} from '../home/household';
import {lookAway} from './away';
import {drawFinger, tap} from './finger';
import {isBusy} from './is-busy';
import {type At, journey} from './journey';
import {onDial} from './on-dial';
import {press, READING_MS, read, readAndPress} from './press';
import {says} from './says';
import {settled} from './settled';
import {signIn} from './sign-in';
import {translate} from './translate';
import {until} from './until';

const MINUTE = 60_000;

/** What a kettle is asked for its state with. */
const READ = 6;
/** And for the time in which its night light changes colour. */
const READ_CHANGE_TIME = 55;

/** Opens the kettle from the main screen. */
const openKettle = async ({page, home}: At, name = 'Чайник(?! с)') => {
  // The default name is a pattern: its lookahead matches «Чайник» but not «Чайник с Wi-Fi», which
  // is on the same main screen.
  await signIn(page, home.world.user);
  await press(page, name);
};

/** Opens a kettle behind a gateway whose night light is on. */
const openLit = async (at: At) => {
  const {user, kettle} = at.home.world;
  // The world is changed before the page opens, so that the page already finds the gateway and the
  // burning light at its first look.
  for (const device of user.devices) device.managedByGateway = true;
  Object.assign(kettle.water, {program: LIGHT, state: RUNNING});
  await openKettle(at);
  await says(at.page, 'Готов к работе');
};

/**
 * Sees only responses that come after the call. Call it right after `clock.pass`, with nothing
 * awaited in between: a report that has already gone by would leave it waiting until it times out.
 */
const nextReport = (page: Page) => page.waitForResponse(/programs\/finish/);

journey('a kettle heats, then boils, and the cloud hears of each end', async at => {
  const {page, home} = at;
  const {kettle, clock, cloud} = home.world;
  await openKettle(at);
  await says(page, 'Готов к работе');

  await press(page, 'Зелёный чай');
  await press(page, 'Включить');
  await says(page, 'Нагревает');
  expect(kettle.water).toMatchObject({program: HEAT, temperature: 80});
  // The pattern leaves out 20, so the page has to show water that is already getting warmer before
  // the minute passes.
  await page.getByText(/^Сейчас 2[1-9]/).waitFor();
  clock.pass(MINUTE);
  await nextReport(page);
  await readAndPress(page, 'Выключить');

  await press(page, 'Кипячение');
  await readAndPress(page, 'Включить');
  // The water still has the 80 degrees of the first program, so only 81 and above shows that the
  // boil is under way.
  await page.getByText(/^Сейчас 8[1-9]/).waitFor();
  clock.pass(MINUTE);
  await nextReport(page);
  await says(page, 'Готов к работе');
  // The newest comes first: the boil ended second and stands at the head. The lengths must agree
  // too, so a report sent twice would fail here.
  expect(cloud.history).toMatchObject([{name: 'Кипячение'}, {name: 'Зелёный чай'}]);
});

journey('who has the page translated sees the water get warmer', async at => {
  const {page, home} = at;
  await translate(page);
  await openKettle(at);
  await press(page, 'Зелёный чай');
  await readAndPress(page, 'Включить');
  // The first temperature must be on the page before the clock moves. Only then is 80 a change to
  // a text that has been drawn and translated already.
  await page.getByText(/^Сейчас 2\d/).waitFor();
  home.world.clock.pass(MINUTE);
  await says(page, 'Сейчас 80°C');
});

journey('however quickly a temperature is lowered, each press counts', async at => {
  const {page, home} = at;
  await openKettle(at);
  await press(page, 'Зелёный чай');
  // The presses count from what is shown. Without this wait the first of them could lower the
  // temperature that stood there before the 80 of green tea.
  await page.waitForFunction(() => document.querySelector('input')?.value === '80');
  for (let presses = 0; presses < 6; presses += 1) {
    await press(page, 'Уменьшить');
    await page.waitForTimeout(100);
  }
  // Six presses of one degree take 80 to 74. A single lost press would leave 75, and the wait
  // would run out.
  await until(page, () => home.world.kettle.water.temperature === 74);
});

journey(
  'what was chosen last is what a Wi-Fi kettle is started with, however quickly it was chosen',
  async at => {
    const {page, home} = at;
    // Taken once and read after both starts, which works because the kettle changes this object in
    // place. A kettle that replaced its `water` would leave the test looking at old values.
    const {water} = home.world.wifiKettle;
    await openKettle(at, 'Чайник с Wi-Fi');
    const stop = async () => {
      await readAndPress(page, 'Выключить');
      await says(page, 'Готов к работе');
      await page.waitForTimeout(READING_MS);
    };
    // This kettle is already heating when its page opens, so it has to be stopped before anything
    // can be chosen for it.
    await stop();
    await press(page, 'Зелёный чай');
    // No pause between the presses, nor before the start: the kettle must get 80 - 6 = 74, not a
    // value from halfway.
    for (let presses = 0; presses < 6; presses += 1) await press(page, 'Уменьшить');
    await press(page, 'Включить');
    await until(page, () => water.state === RUNNING);
    expect(water.temperature).toBe(74);

    await stop();
    // Here a lowering is overtaken by a choice. If the older one arrived last, the kettle would
    // not start with the 40 degrees of «Детское питание».
    await press(page, 'Уменьшить');
    await press(page, 'Детское питание');
    await press(page, 'Включить');
    await until(page, () => water.state === RUNNING);
    expect(water.temperature).toBe(40);
  },
);

/** Opens a kettle that can be set, and tells where its dial shows a temperature. */
const openDial = async (at: At) => {
  const {page} = at;
  await openKettle(at, 'Чайник с Wi-Fi');
  await readAndPress(page, 'Выключить');
  await says(page, 'Готов к работе');
  await page.waitForTimeout(READING_MS); // the button has just changed its meaning
  return onDial(page);
};

journey('whoever turns the dial and starts at once gets what it shows', async at => {
  const {page, home} = at;
  const {water} = home.world.wifiKettle;
  const pointAt = await openDial(at);
  // The drag has to begin where the dial's cursor stands, which is at 85 for this kettle.
  const [from, to] = [pointAt(85), pointAt(60)];
  await page.mouse.move(from.x, from.y);
  await page.mouse.down();
  // Ten steps make ten moves of the mouse, so the dial is turned through the degrees between and
  // does not jump from 85 to 60.
  await page.mouse.move(to.x, to.y, {steps: 10});
  await page.mouse.up();
  await press(page, 'Включить');
  await until(page, () => water.state === RUNNING);
  expect(water.temperature).toBe(60);
});

journey('a finger turns the dial by its cursor, and scrolls the page from anywhere else on it', async at => {
  const {page} = at;
  const pointAt = await openDial(at);
  const shown = () => page.locator('input').first().inputValue();
  const way = [85, 82, 78, 74, 70].map(pointAt);

  // The same way is drawn twice. Ended by `touchCancel` it counts for nothing and the dial shows
  // 85; with the usual end it leaves the dial at 70.
  await drawFinger(page, way, 0, 'touchCancel');
  await until(page, async () => (await shown()) === '85'); // what the kettle would heat to
  await drawFinger(page, way);
  await until(page, async () => (await shown()) === '70');
  await page.locator('[aria-valuenow="70"]').waitFor();

  // The place of the dial in the window, which gets smaller as the page scrolls up.
  const top = async () => (await page.getByRole('slider').first().boundingBox())?.y ?? 0;
  const rest = await top();
  // The cursor is now at 70, so a finger put down at 50 misses it. It moves 100 pixels up; more
  // than 20 of them must arrive as scrolling, and the temperature must stay as it was.
  const {x, y} = pointAt(50);
  await drawFinger(
    page,
    [0, 20, 40, 60, 80, 100].map(up => ({x, y: y - up})),
  );
  await until(page, async () => (await top()) < rest - 20);
  expect(await shown()).toBe('70');
});

journey('a tap that follows a throw of the dial starts the kettle', async at => {
  const {page, home} = at;
  const {water} = home.world.wifiKettle;
  const pointAt = await openDial(at);
  // Nothing is awaited between the throw and the tap, so the tap lands while the dial may still be
  // busy with the gesture.
  await drawFinger(page, [85, 80, 72, 60].map(pointAt));
  await tap(page, page.getByRole('button', {name: 'Включить'}));
  await until(page, () => water.state === RUNNING);
  expect(water.temperature).toBe(60);
});

journey('a finger scrolls past a slider of the lights, draws it, and taps the other tab', async at => {
  const {page} = at;
  await openLit(at);
  await press(page, 'Настройка подсветки');
  const slider = page.getByRole('slider', {name: 'Яркость'});
  await slider.waitFor();
  // The points below are worked out from the slider's box, so it is measured only once the page
  // has come to rest.
  await settled(page);
  const {x, y, width} = (await slider.boundingBox()) ?? {x: 0, y: 0, width: 0};
  const value = await slider.getAttribute('aria-valuenow');
  // Goes up a little more than it goes sideways: at `up` = 80 the finger is 64 pixels to the right
  // and 80 higher. That must be taken for scrolling, although it starts on the slider and crosses
  // part of it.
  const aslant = [0, 10, 40, 80].map(up => ({x: x + 0.2 * width + 0.8 * up, y: y + 20 - up}));
  await drawFinger(page, aslant, 200);
  await page.waitForTimeout(500); // in which the kettle would obey
  expect(await slider.getAttribute('aria-valuenow')).toBe(value);

  // Level this time, from nine tenths of the width to two tenths. The slider has to follow to
  // below 40, a limit with room for rounding.
  await drawFinger(
    page,
    [0.9, 0.8, 0.6, 0.4, 0.2].map(share => ({x: x + share * width, y: y + 20})),
  );
  await until(page, async () => Number(await slider.getAttribute('aria-valuenow')) < 40);
  // A sideways draw could also be taken for a swipe to the next tab, so the old tab must still be
  // the selected one.
  await page.getByRole('tab', {name: 'Ночник', selected: true}).waitFor();
  await tap(page, page.getByRole('tab', {name: 'Кипячение'}));
  await page.getByRole('tab', {name: 'Кипячение', selected: true}).waitFor();
});

journey('a stop leaves within 3 s, whatever hangs in the gateway, and however much of it', async at => {
  const {page, home} = at;
  const {user, kettle, cloud} = home.world;
  for (const device of user.devices) device.managedByGateway = true;
  kettle.press();
  await openKettle(at);
  await says(page, 'Нагревает');
  // Milliseconds for each command: the stop itself would pass at once, everything else hangs for
  // 30 s. A late stop can therefore only come from waiting behind other orders.
  cloud.gatewayTakes = command => (command === 'stopProgram' ? 0 : 30_000);
  // Each flip gives the gateway one more order that hangs, so that several could stand before the
  // stop.
  for (let flips = 0; flips < 4; flips += 1)
    await page.getByRole('switch', {name: 'Звуковые сигналы'}).click();
  const pressed = Date.now();
  await press(page, 'Выключить');
  await until(page, () => kettle.water.state === STANDBY);
  // One hanging order may cost 3 s; the other 2.5 s are room for the press and for the polling of
  // `until`.
  expect(Date.now() - pressed).toBeLessThan(5500); // two hanging orders would hold it up for 6 s
});

journey(
  'a slow gateway: the press is seen, and counts once; what is chosen meanwhile leaves it to heat',
  async at => {
    const {page, home} = at;
    const {kettle, cloud} = home.world;
    await openLit(at);
    const commands: string[] = [];
    // Called with each command the gateway gets, so it serves to write them down as well as to
    // slow them.
    cloud.gatewayTakes = command => {
      commands.push(command);
      return command === 'stopProgram' ? 3500 : 500; // it ends the light first
    };
    await press(page, 'Включить');
    await isBusy(page, 'Включить', 200);
    // The first press is still under way, as ending the light alone takes 3.5 s. This one must not
    // lead to a second `startProgram`.
    await press(page, 'Включить');
    await page.getByRole('switch', {name: 'Звуковые сигналы'}).click();
    await press(page, 'Детское питание');
    await press(page, 'Зелёный чай');
    await says(page, 'Нагревает');
    await until(page, () => kettle.water.program === HEAT && !kettle.water.isSound);
    // Leaves time for a belated second start or an older choice to arrive, which the checks below
    // would then find.
    await page.waitForTimeout(1000);
    expect(kettle.water).toMatchObject({state: RUNNING, temperature: 80});
    expect(commands.filter(command => command === 'startProgram')).toHaveLength(1);
  },
);

journey('a kettle that gives light soon heats, however often its temperature is set before', async at => {
  const {page, home} = at;
  const {kettle, cloud} = home.world;
  await openLit(at);
  cloud.gatewayTakes = command => (command === 'getProgram' ? 0 : 500);
  // The page need not pass on each of the six choices, but the last one has to reach the kettle
  // before it starts.
  for (let presses = 0; presses < 6; presses += 1) await press(page, 'Уменьшить');
  await press(page, 'Включить');
  // Waits for 5 s at most: all six choices before the start would take longer.
  await until(page, () => kettle.water.program === HEAT && kettle.water.state === RUNNING);
  expect(kettle.water.temperature).toBe(85); // above 90 degrees it boils
});

journey('a kettle behind a gateway obeys this phone, and shows what others do with it', async at => {
  const {page, home} = at;
  const {user, kettle, cloud} = home.world;
  for (const device of user.devices) device.managedByGateway = true;
  await openKettle(at);
  await says(page, 'Готов к работе');
  await press(page, 'Включить');
  await says(page, 'Нагревает');

  // Someone presses the button on the kettle itself. The page has sent nothing and must learn of
  // the stop by reading.
  kettle.press();
  await says(page, 'Готов к работе');

  await page.getByRole('switch', {name: 'Блокировка устройства'}).click();
  await says(page, 'Отключите блокировку для старта');
  // The page's text alone is not enough: the kettle must have taken the lock before its own button
  // is tried, or the press would start it.
  await until(page, () => kettle.water.isBlocked);
  kettle.press();
  expect(kettle.water.state).toBe(STANDBY);

  kettle.isInReach = false;
  await says(page, 'Недоступен');
  await read(page, 'Переподключиться');
  kettle.isInReach = true;
  // Marks where the list of requests stands, so that the slice below holds only what reconnecting
  // asks. That has to be one call to the gateway and nothing else, such as a new list of devices.
  const asked = cloud.asked.length;
  await press(page, 'Переподключиться');
  await says(page, 'Готов к работе');
  expect(cloud.asked.slice(asked)).toEqual(['POST /v1/gateways/rpc']);
});

journey('through a slow gateway, all that is pressed in haste happens in its order', async at => {
  const {page, home} = at;
  const {user, kettle} = home.world;
  for (const device of user.devices) device.managedByGateway = true;
  let asked = 0;
  await page.route('**/v1/gateways/rpc', async route => {
    asked += 1;
    // Odd requests wait half a second and even ones do not. If the page sent two at once, the
    // second would overtake the first and the order would be lost.
    await page.waitForTimeout(asked % 2 ? 500 : 0);
    await route.continue();
  });
  await openKettle(at);
  await press(page, 'Включить');
  await press(page, 'Настройка');
  await says(page, 'Дождитесь завершения программы');
  await press(page, 'Назад');
  await readAndPress(page, 'Выключить');
  await says(page, 'Готов к работе');

  await press(page, 'Настройка');
  await page.getByRole('switch', {name: 'Подсветка'}).click();
  await press(page, 'Назад');
  await press(page, 'Включить');
  await press(page, 'Назад');
  // The light was switched on just before the start. Had the two changed places, the kettle would
  // end with `LIGHT` and cold water.
  await until(page, () => kettle.water.program === BOIL && kettle.water.state === RUNNING);
});

journey('a kettle that leaves the room in mid-boil is found again, and its end is reported', async at => {
  const {page, home} = at;
  const {kettle, clock, cloud} = home.world;
  await openKettle(at);
  await press(page, 'Включить');
  await says(page, 'Нагревает');

  kettle.isInReach = false;
  await says(page, 'Недоступен');
  kettle.isInReach = true;
  await readAndPress(page, 'Переподключиться');
  await says(page, 'Нагревает');

  clock.pass(MINUTE);
  await nextReport(page);
  // Exactly one entry: the break in the connection must neither lose the boil nor make two of it.
  expect(cloud.history).toMatchObject([{name: 'Кипячение'}]);
});

journey('a kettle that does not know the phone refuses it', async at => {
  const {page, home} = at;
  // Well formed but wrong: eight bytes in base64, the form in which the new kettle further down
  // gets its token.
  for (const device of home.world.user.devices) device.connectionPin = btoa('stranger');
  await openKettle(at);
  await page.getByRole('alertdialog', {name: 'Ошибка авторизации устройства'}).waitFor();
  await press(page, 'OK');
  // After the refusal the page stays unavailable and offers to reconnect; it must not claim a
  // connection.
  await says(page, 'Недоступен');
  await page.getByRole('button', {name: /^Переподключиться/}).waitFor();
});

journey(
  'whoever starts the kettle and leaves at once has hot water, also after the night light',
  async at => {
    const {page, home} = at;
    const {kettle} = home.world;
    await openKettle(at);
    await press(page, 'Настройка');
    await page.getByRole('switch', {name: 'Подсветка'}).click();
    await until(page, () => kettle.water.program === LIGHT && kettle.water.state === RUNNING);
    await press(page, 'Назад');
    await press(page, 'Включить');
    // The page is left straight after the press, while the light may still have to be ended. The
    // start must be carried through without the page that asked for it.
    await press(page, 'Назад');
    await until(page, () => kettle.water.program === BOIL && kettle.water.state === RUNNING);
  },
);

journey('who comes back while the kettle is being started, and chooses anew, has hot water too', async at => {
  const {page, home} = at;
  const {kettle, cloud} = home.world;
  await openLit(at);
  // With 800 ms for each order the start is still under way when the page is opened again and
  // green tea is chosen.
  cloud.gatewayTakes = command => (command === 'getProgram' ? 0 : 800);
  await press(page, 'Включить');
  await press(page, 'Назад');
  await press(page, 'Чайник(?! с)');
  await press(page, 'Зелёный чай');
  await until(page, () => kettle.water.temperature === 80);
  await says(page, 'Нагревает');
  // `HEAT` at 80 and running: the new choice has replaced the boil without cancelling the start.
  expect(kettle.water).toMatchObject({program: HEAT, state: RUNNING});
});

journey('a light that the kettle does not tell of hides no other, and can be asked for again', async at => {
  const {page, home} = at;
  const {kettle} = home.world;
  const obey = kettle.write;
  kettle.write = (...message) => {
    // The third byte of a message is its command. The one question about the colour's time gets no
    // answer, and all others go through as before.
    if (message[1][2] !== READ_CHANGE_TIME) obey(...message);
  };
  await openKettle(at);
  await press(page, 'Настройка');
  await says(page, 'Не удалось загрузить данные');
  await page.getByRole('tab', {name: 'Кипячение'}).click();
  await says(page, 'Подсветка');
  await page.getByRole('tab', {name: 'Ночник'}).click();
  // Restored before the retry, so that the same page can succeed without being opened anew.
  kettle.write = obey;
  await press(page, 'Повторить');
  await says(page, 'Подсветка отключена');
});

journey('a kettle that starts with its program boils the water, and keeps it warm', async at => {
  const {page, home} = at;
  const {user, appliances, clock} = home.world;
  const pairToken = [8, 7, 6, 5, 4, 3, 2, 1];
  const kettle = createKettle({address: 'AA:BB:CC:00:00:03', model: 'VT-E420V', pairToken, clock});
  appliances.push(kettle);
  // Replaces the whole list, so the new kettle is the only device that the name «Чайник» can find.
  user.devices = [
    listed({
      id: 'new',
      connectionPin: Buffer.from(pairToken).toString('base64'),
      name: 'Чайник',
      modelType: kettle.name,
      hardwareId: kettle.address,
      categoryType: 'KETTLE',
      roomId: 'kitchen',
    }),
  ];
  await openKettle(at);
  await press(page, 'Зелёный чай');
  await lookAway(page, kettle);
  await page.getByRole('switch', {name: 'Подогрев с кипячением'}).click();
  await press(page, 'Включить');
  await says(page, 'Нагревает');
  clock.pass(10 * MINUTE);
  await page.getByText('Сейчас 80°C').waitFor();
  // The water is back at 80, as if it had only been heated; `hasBoiled` tells the difference, and
  // `RUNNING` that it is still being kept warm.
  expect(kettle.water).toMatchObject({program: BOIL, state: RUNNING, hasBoiled: true});
});

journey('a Wi-Fi kettle gets everything at its start', async at => {
  const {page, home} = at;
  const {wifiKettle} = home.world;
  await openKettle(at, 'Чайник с Wi-Fi');
  await says(page, 'Нагревает');
  await readAndPress(page, 'Выключить');
  await until(page, () => wifiKettle.water.state === STANDBY);

  await press(page, 'Детское питание');
  await page.getByRole('switch', {name: 'Подогрев с кипячением'}).click();
  await readAndPress(page, 'Включить');
  await until(page, () => wifiKettle.read().state === 2);
  expect(wifiKettle.water).toMatchObject({program: HEAT, temperature: 40});

  await page.getByRole('switch', {name: 'Звуковые сигналы'}).click();
  await until(page, () => !wifiKettle.water.isSound);

  wifiKettle.isInReach = false;
  await says(page, 'Недоступен');
  wifiKettle.isInReach = true;
  // Nothing is pressed here: this kettle comes back by itself, while the others above wait for
  // «Переподключиться».
  await says(page, 'Нагревает');
});

journey('a page that stays open for an hour only reads the kettle, and needs no more memory', async at => {
  const {page, home} = at;
  const {kettle, cloud} = home.world;
  const tools = await page.context().newCDPSession(page);
  const memory = async () => {
    await page.waitForTimeout(300); // for the last answers
    // Garbage is collected before measuring, so that only what the page still holds is counted.
    for (let times = 0; times < 3; times += 1) await tools.send('HeapProfiler.collectGarbage');
    return (await tools.send('Runtime.getHeapUsage')).usedSize;
  };
  /** The appliances answer in real time: they get a moment after each ten readings. */
  const pass = async (minutes: number) => {
    // One reading each 0.8 s makes ten in a step of 8 s. An hour is 3600 / 8 = 450 steps.
    for (let second = 0; second < minutes * 60; second += 8) await page.clock.runFor(8000);
  };
  // Installed before the kettle is opened, so that the page's timers for reading are set on this
  // clock.
  await page.clock.install();
  await openKettle(at);
  await says(page, 'Готов к работе');
  await pass(60); // what is noted of the latest requests has its full size then

  const [asked, before] = [cloud.asked.length, await memory()];
  const commands: (number | undefined)[] = [];
  const {write} = kettle;
  // Wrapped only after the first hour, so the list holds the commands of the second one. Each is
  // still passed on, or the page would take the kettle for lost.
  kettle.write = (...message) => {
    commands.push(message[1][2]);
    write(...message);
  };
  await pass(60);
  expect([...new Set(commands)]).toEqual([READ]);
  // 3600 / 0.8 = 4500 readings, give or take fewer than 50. Far more would mean that a second loop
  // of readings is running.
  expect(Math.abs(commands.length - 3600 / 0.8)).toBeLessThan(50);
  // Only whether the account still has it.
  expect(cloud.asked.slice(asked).filter(request => !request.startsWith('GET /v1/devices'))).toEqual([]);
  expect((await memory()) - before).toBeLessThan(500_000);
});
