/*
 * Plays people at two kinds of scales, from an empty profile to years of history. The weight on a
 * scale, its reach and the cloud's answers are set in home.world, and the results are checked both
 * on the page and in user.weighings, where weights are in grams. A measurement starts with 0
 * kilograms on the scale, and the person's weight is set after the page has begun to measure.
 * Failures are arranged just before the step that must meet them, and lifted before the retry.
 */
import type {Page} from 'playwright-core';
import type {Weighing} from '../home/user';
import {comeBack, putAway} from './away';
import {drawFinger} from './finger';
import {grown} from './grown';
import {type At, journey} from './journey';
import {press, readAndPress} from './press';
import {says} from './says';
import {settled} from './settled';
import {signIn} from './sign-in';
import {until} from './until';

const DAY = 24 * 60 * 60 * 1000;

const openScale = async ({page, home}: At, name: string) => {
  await signIn(page, home.world.user);
  await press(page, name);
};

const save = (page: Page) => press(page, 'Сохранить');

journey('a newcomer tells who they are, steps on the scale, and sees how far the target is', async at => {
  const {page, home} = at;
  const {user, standardScale, cloud} = home.world;
  // Nobody stands on the scale yet, and the 404 below makes the app find no profile for this user.
  standardScale.person.kilograms = 0;
  cloud.answerNext('GET /v1/profile/biometrics', 404);
  await openScale(at, 'Весы в ванной');
  await says(page, 'Для отображения данных заполните профиль');
  await press(page, 'Профиль взвешивания');
  await page.getByLabel('Рост').fill('175');
  await save(page);
  // With the height alone filled in, sex and date of birth are still missing. Waiting for the
  // second message proves that both are reported.
  await page.getByText('Обязательное поле').nth(1).waitFor();
  await press(page, 'Пол');
  await page.getByRole('radio', {name: 'Женский'}).waitFor();
  await page.goBack(); // closes the options alone, and so with the date
  await press(page, 'Пол');
  await page.getByRole('radio', {name: 'Женский'}).click();
  await press(page, 'Дата рождения');
  await page.goBack();
  await press(page, 'Дата рождения');
  await page.getByLabel('Дата').locator('input[type=date]').fill('1990-05-17');
  await press(page, 'OK');
  await save(page);
  await press(page, 'Хорошо');

  await press(page, 'Измерить вес');
  await says(page, 'Текущий вес 0 кг');
  // The scale is lost in the middle of a measurement, which must end in a failure that can be
  // repeated, not in a saved weight of 0.
  standardScale.isInReach = false;
  await says(page, 'Взвешивание не удалось');
  standardScale.isInReach = true;
  await press(page, 'Повторить');
  await press(page, 'Измерить вес');
  await says(page, 'Текущий вес 0 кг');
  await putAway(page); // to have no phone in the hand
  standardScale.person.kilograms = 70.4;
  await page.getByText('Взвешивание завершено').waitFor();
  await comeBack(page);
  await press(page, 'Готово');
  await page.getByRole('slider', {name: 'Период'}).getByText('70.4 кг').waitFor();
  // 70.4 kg at 1.75 m gives 70.4 / 3.0625 = 22.99. The array must also match in length, so the
  // failed attempt may not have left a weighing behind.
  expect(user.weighings).toMatchObject([{weight: 70_400, bmi: 22.99, impedance: undefined}]);

  await press(page, 'Отслеживайте успехи');
  // Typed with a decimal comma, and shown with a point below. What remains is 70.4 - 65.5 = 4.9
  // kg.
  await page.getByLabel('Вес').fill('65,5');
  await save(page);
  await says(page, 'Цель 65.5 кг');
  await says(page, 'До цели ещё 4.9 кг');
  // After a reload the target can't come from the memory of the old page.
  await page.reload();
  await press(page, 'Весы в ванной');
  await says(page, 'Цель 65.5 кг');
});

journey(
  'the body-composition scale measures anew after it was lost, and keeps one weighing a press',
  async at => {
    const {page, home} = at;
    const {user, bodyCompositionScale, cloud} = home.world;
    Object.assign(user.biometrics, grown);
    bodyCompositionScale.person.kilograms = 0;
    // The lookahead rules out "Весы в ванной", the other scale whose name begins with the same
    // word.
    await openScale(at, 'Весы(?! в)');
    await press(page, 'Измерить вес');
    await says(page, 'Идёт измерение веса');
    bodyCompositionScale.isInReach = false;
    await says(page, 'Взвешивание не удалось');
    bodyCompositionScale.isInReach = true;
    await press(page, 'Повторить');

    await press(page, 'Измерить вес');
    await says(page, 'Идёт измерение веса');
    await putAway(page);
    bodyCompositionScale.person.kilograms = 64.4;
    await page.getByText('Текущий вес 64.4 кг').waitFor();
    await comeBack(page);
    // The first attempt to save is refused. The measured weight must survive that, as the next
    // press saves it without another weighing.
    cloud.answerNext('POST /v1/anthropometrics', 422);
    await press(page, 'Готово');
    await says(page, 'Ошибка сохранения взвешивания. Попробуйте ещё раз.');
    // Two quick clicks stand for an impatient finger. They may store one weighing between them,
    // which the length below checks.
    await page.getByRole('button', {name: 'Готово'}).dblclick();
    await page.getByRole('tab', {name: 'ВЖМК'}).click();
    expect(user.weighings).toMatchObject([{weight: 64_400, impedance: {boneMassGrams: 3}}]);
    expect(user.weighings).toHaveLength(1);

    await press(page, 'Измерить вес');
    await page.getByText('Текущий вес 64.4 кг').waitFor();
  },
);

/** One a day, the heaviest today. */
const weighDaily = (days: number): Weighing[] =>
  Array.from({length: days}, (_, ago) => ({
    id: days - ago,
    date: new Date(Date.now() - ago * DAY).toISOString(),
    weight: 80_000 - ago * 10,
    bmi: 23,
  }));

journey('a weighing is corrected, another deleted, one added; the chart goes back for years', async at => {
  const {page, home} = at;
  const {user, cloud} = home.world;
  // That makes 1825 weighings. Today's is 80 000 g and yesterday's 79 990 g, so the entry of 80 kg
  // pressed below is today's. The profile is copied, so that changes to it don't reach the shared
  // object.
  Object.assign(user, {biometrics: {...grown}, weighings: weighDaily(5 * 365)});
  await openScale(at, 'Весы в ванной');
  const chart = page.getByRole('slider', {name: 'Период'});
  await press(page, 'История взвешиваний');
  await press(page, '80 кг');
  await page.getByLabel('Вес').last().fill('90');
  await save(page);
  await press(page, '90 кг');
  await press(page, 'Удалить запись');
  await page.getByRole('button', {name: 'Удалить', exact: true}).click();
  await press(page, 'Ок');
  await page.getByText('90 кг').waitFor({state: 'detached'});
  // Correcting an entry must not add one, and deleting takes away exactly one, which leaves 1824.
  expect(user.weighings).toHaveLength(5 * 365 - 1);
  await press(page, 'Новая запись');
  await page.getByLabel('Вес').last().fill('95');
  await save(page);
  await press(page, '95 кг');
  await press(page, 'Назад');
  await press(page, 'Назад');

  const period = () => chart.getAttribute('aria-valuetext');
  // Kept to compare with at the end, after the chart has been far away and when a drag is called
  // off.
  const present = await period();
  await settled(page);
  /** A slide names its period once it has been loaded. */
  const isLoaded = async () => chart.getByText((await period()) ?? '').waitFor();
  const {x, y, width} = (await chart.boundingBox()) ?? {x: 0, y: 0, width: 0};
  for (let month = 0; month < 12; month++) {
    // Read before the drag, so that the wait below can tell when the chart has moved on. Without
    // it the next drag could begin while the chart still shows the old period.
    const before = await period();
    await page.mouse.move(x + 50, y + 100);
    await page.mouse.down();
    // Dragging to the right pulls earlier periods into view. The steps make the browser see a
    // movement and not a single jump.
    await page.mouse.move(x + width - 50, y + 100, {steps: 10});
    await page.mouse.up();
    await until(page, async () => (await period()) !== before);
  }
  await isLoaded();
  // The cloud goes down before the chart is asked for one more period, so loading that one must
  // fail and be offered again.
  cloud.isDown = true;
  await chart.press('ArrowLeft');
  await says(page, 'Проверьте доступ к сети интернет и повторите попытку');
  cloud.isDown = false;
  await readAndPress(page, 'Обновить');
  await isLoaded();
  // Going to the year and back to the month must bring the chart from the distant past to the
  // period it started with.
  await page.getByRole('tab', {name: 'Год'}).click();
  await page.getByRole('tab', {name: 'Месяц'}).click();
  expect(await period()).toBe(present);

  await settled(page);
  // The finger travels 250 pixels to the right, as a drag into the past would, but the touch is
  // cancelled instead of lifted. The chart must then fall back to the present period.
  const way = [50, 100, 150, 200, 250, 300].map(further => ({x: x + further, y: y + 100}));
  await drawFinger(page, way, 200, 'touchCancel'); // a call comes in
  await page.waitForTimeout(500); // it has come to rest
  expect(await period()).toBe(present);
});
