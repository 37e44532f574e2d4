import {journey} from './journey';
import {press, readAndPress} from './press';
import {says} from './says';
import {signIn} from './sign-in';
import {until} from './until';

const SATURDAY_EVENING = new Date(2027, 0, 9, 20, 0);

journey('a feeder of two trays feeds by hand, and by a plan that is made on a Saturday evening', async at => {
  const {page, home} = at;
  const {tuya, user} = home.world;
  const feeder = tuya.stateOf('feeder');
  await signIn(page, user);
  await page.getByText('Кормушка', {exact: true}).click();
  await says(page, 'Работает от сети');
  await page.clock.setFixedTime(SATURDAY_EVENING);

  await page.getByRole('radio', {name: '2 лоток'}).click();
  await page.getByRole('radio', {name: '4', exact: true}).click();
  await page.getByRole('button', {name: 'Покормить'}).dblclick(); // feeds once
  await until(page, () => feeder.feed_report2 === 4);
  await says(page, 'Завтра в 09:30');

  await press(page, 'План кормления');
  await press(page, 'Добавить');
  await page.getByRole('slider', {name: 'Час'}).press('ArrowUp');
  await page.getByRole('checkbox', {name: 'по выходным'}).click();
  await page.getByRole('radio', {name: '3', exact: true}).last().click();
  await page.getByRole('button', {name: 'Сохранить'}).dblclick();
  await says(page, '21:00');
  await press(page, 'Назад');
  await says(page, 'Сегодня в 21:00');
  expect(feeder.meal_plan).toMatch(/031500030401$/);

  tuya.setOnline('feeder', false);
  await says(page, 'Устройство недоступно');
  tuya.setOnline('feeder', true);
  await says(page, 'Работает от сети');

  await press(page, 'Запись кормления');
  await says(page, 'Кормление лоток 2\nКоличество порций: 4');
  expect(await page.getByText('Количество порций').count()).toBe(1);
});

journey('plans that are switched and deleted in a row all reach the feeder', async ({page, home}) => {
  const {tuya, user} = home.world;
  const feeder = tuya.stateOf('feeder');
  await signIn(page, user);
  await page.getByText('Кормушка', {exact: true}).click();
  await press(page, 'План кормления');
  await page.getByRole('switch', {name: '08:00'}).click();
  await page.getByRole('switch', {name: '09:30'}).click();
  await until(page, () => feeder.meal_plan === '7c080002010003091e030000');

  await page.getByText('08:00').click({delay: 700});
  await page.getByRole('checkbox', {name: '09:30'}).click();
  await says(page, 'Выбрано: 1');
  await press(page, 'Удалить');
  await until(page, () => feeder.meal_plan === '7c0800020100');
});

journey('a fountain changes its mode, is out of reach, and counts the days anew', async ({page, home}) => {
  const {tuya, user} = home.world;
  const fountain = tuya.stateOf('fountain');
  await signIn(page, user);
  await page.getByText('Поилка', {exact: true}).click();
  await says(page, 'Фильтр - 50 %');
  await page.getByRole('slider', {name: 'Режим подачи воды'}).press('ArrowRight');
  await until(page, () => fountain.work_mode === 'intermittent');

  tuya.setOnline('fountain', false);
  await says(page, 'Устройство недоступно');
  tuya.setOnline('fountain', true);
  await says(page, 'Работает от сети');
  await readAndPress(page, 'Сбросить: до замены фильтра');
  await page.getByRole('alertdialog').getByRole('button', {name: 'Сбросить'}).click();
  await says(page, 'Фильтр - 100 %');

  tuya.change('fountain', {water_level: 'empty', filter_life: 0});
  await says(page, 'Фильтр - 0 %');
  await says(page, 'Отсутствует вода');
});
