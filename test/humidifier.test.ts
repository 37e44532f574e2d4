import {journey} from './journey';
import {press, readAndPress} from './press';
import {says} from './says';
import {signIn} from './sign-in';

journey(
  'a humidifier obeys, runs dry, and shows nothing old while it is out of reach',
  async ({page, home}) => {
    const {tuya, user} = home.world;
    await signIn(page, user);
    await page.getByText('Увлажнитель', {exact: true}).click();
    await press(page, 'Включить');
    await says(page, 'Увлажняет');

    await press(page, 'Программа');
    await page.getByRole('radio', {name: /^Ночная/}).click();
    await press(page, 'Выбрать');
    await says(page, 'Ночная');
    await page.getByRole('switch', {name: 'Ионизация'}).click();
    await page.getByRole('switch', {name: 'Ионизация', checked: true}).waitFor();

    tuya.change('humidifier', {fault: 1});
    await says(page, 'Нет воды');
    await says(page, 'Недостаточно воды в устройстве! Долейте воды в увлажнитель');

    tuya.setOnline('humidifier', false);
    await says(page, 'Устройство недоступно');
    await says(page, 'Стандартная');
    tuya.change('humidifier', {fault: 0});
    tuya.setOnline('humidifier', true);
    await says(page, 'Ночная');
    await readAndPress(page, 'Выключить');
    await says(page, 'Готов к работе');
  },
);
