import {journey} from './journey';
import {signIn} from './sign-in';

const MINUTE = 60_000;
const HOUR = 60 * MINUTE;

journey('coffee that was ordered in the evening is ready in the morning', async ({page, home}) => {
  const {user, coffeeMaker, clock, cloud} = home.world;
  const press = (name: string | RegExp) => page.getByRole('button', {name}).click();
  const says = (text: string) => page.getByText(text, {exact: true}).first().waitFor();
  const orderCoffee = async () => {
    await press(/^Отсрочка старта/);
    await press(/^Время старта/);
    await page.getByLabel('Время').locator('input').fill('06:45');
    await press('OK');
  };
  await page.clock.setFixedTime(new Date(2027, 0, 15, 22, 0));
  await signIn(page, user);
  await press(/^Кофеварка/);
  await orderCoffee();

  // Somebody has pulled the plug.
  coffeeMaker.isInReach = false;
  await press('Запустить');
  await says('Произошла ошибка, повторите позже.');
  await press('Назад');
  await says('Недоступна');
  coffeeMaker.isInReach = true;
  await press(/^Переподключиться/);

  await orderCoffee();
  await press('Запустить');
  await says('6:45');
  expect(coffeeMaker.machine).toMatchObject({isDelayedStart: true, isAroma: true, isSound: false});

  clock.pass(8 * HOUR);
  expect(coffeeMaker.carryOut?.('GetFullProgram', {})).toMatchObject({
    currentTimeHours: 6,
    isDelayedStart: true,
  });
  clock.pass(HOUR);
  await says('Варим кофе');
  clock.pass(MINUTE);
  await page.waitForResponse(/programs\/finish/);
  await says('Готова к работе');
  expect(cloud.history).toMatchObject([{deviceId: 'coffeeMaker', name: 'Кофе'}]);
});
