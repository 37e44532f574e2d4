/*
 * Follows who holds an appliance while the app is out of sight and after it returns. The journeys
 * put a page away or look elsewhere, then compare what the page says with the simulated appliance,
 * whose phone field is undefined once it has been let go. Waiting for the appliance's side comes
 * before the next press, since the pages learn of changes with a delay.
 */
import {BOIL, LIGHT, RUNNING} from '../home/appliances/kettle-body';
import {comeBack, lookAway, putAway} from './away';
import {journey} from './journey';
import {press, readAndPress} from './press';
import {says} from './says';
import {signIn} from './sign-in';
import {until} from './until';

journey('an appliance is free for another phone while the first lies in a pocket', async at => {
  const {page, home, openPhone} = at;
  const {user, kettle} = home.world;
  const other = await openPhone();
  for (const phone of [page, other]) await signIn(phone, user);
  // The name becomes part of a regular expression, and the lookahead keeps "Чайник с Wi-Fi" from
  // being taken for this kettle.
  await press(page, 'Чайник(?! с)');
  await says(page, 'Готов к работе');
  await press(other, 'Чайник(?! с)');
  await says(other, 'Ошибка подключения');
  // The refusal stands in a dialog, which has to be closed before the page's own buttons can be
  // used.
  await press(other, 'OK');

  await putAway(page);
  // Without this wait the second phone might try again before the kettle is free, and be refused
  // once more.
  await until(page, () => kettle.phone === undefined);
  await readAndPress(other, 'Переподключиться');
  await readAndPress(other, 'Включить');
  await until(other, () => kettle.water.state === RUNNING);

  await putAway(other);
  await comeBack(page);
  // This button shows that the first phone has read the kettle anew: the water was turned on by
  // the other one in the meantime.
  await readAndPress(page, 'Выключить');
  await until(page, () => kettle.water.state !== RUNNING);
  expect(await page.getByRole('alertdialog').count()).toBe(0);
});

journey(
  'whoever looks at another app before the start gets the water that was chosen, though the night light is on',
  async at => {
    const {page, home} = at;
    const {user, kettle} = home.world;
    await signIn(page, user);
    await press(page, 'Чайник(?! с)');
    await press(page, 'Настройка');
    await page.getByRole('switch', {name: 'Подсветка'}).click();
    // The night light is a program that runs like any other, so RUNNING alone would not tell it
    // from heating. The wait after the last press checks both fields for the same reason.
    await until(page, () => kettle.water.program === LIGHT && kettle.water.state === RUNNING);
    await press(page, 'Назад');
    await lookAway(page, kettle);
    await says(page, 'Готов к работе');
    await press(page, 'Включить');
    await until(page, () => kettle.water.program !== LIGHT && kettle.water.state === RUNNING);
    expect(kettle.water).toMatchObject({program: BOIL, temperature: 0});
  },
);

journey(
  'a page reads its appliance again when the app is back; irons and scales were never let go',
  async at => {
    const {page, home} = at;
    const {user, ...near} = home.world;
    await signIn(page, user);
    for (const [name, appliance, status, isKept] of [
      ['Кофеварка', near.coffeeMaker, 'Готова к работе', false],
      ['Скороварка', near.cooker, 'Готова к работе', false],
      ['Духовка', near.oven, 'Готов к работе', false],
      ['Вафельница', near.multiBaker, 'Готов к работе', false],
      ['Мойщик окон', near.windowRobot, 'Готов к работе', false],
      ['Утюг', near.iron, 'Включено', true],
      ['Кухонные весы', near.kitchenScale, 'Включено', true],
    ] as const) {
      await press(page, name);
      await says(page, status);
      // Taken before the page is put away, because an appliance that lets go forgets its phone;
      // both checks below compare with it.
      const {phone} = appliance;
      await putAway(page);
      // For the iron and the scales there is no change to wait for, so a fixed pause gives a wrong
      // release the time to happen.
      await page.waitForTimeout(300);
      // The name is on both sides so that a failure tells which appliance it was.
      expect([name, appliance.phone]).toEqual([name, isKept ? phone : undefined]);
      await comeBack(page);
      await until(page, () => appliance.phone === phone);
      await says(page, status);
      expect(await page.getByRole('alertdialog').count()).toBe(0);
      await press(page, 'Назад');
      await page.getByText('Мой дом').filter({visible: true}).waitFor();
    }
  },
);
