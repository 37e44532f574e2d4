/*
 * Drives the robot vacuum and its cleaning scenarios through the app, against a simulated Tuya
 * platform in home.world. The tests steer that platform directly: refused makes named operations
 * fail, delay slows the answers, and the world's clock lets days pass at once. Results are read
 * from the page and from the vacuum's own state. Both refused and delay stay in force until they
 * are changed, so a journey clears its refusals before it tries again.
 */
import type {Page} from 'playwright-core';
import type {World} from '../home/world';
import {choose} from './choose';
import {isBusy} from './is-busy';
import {journey} from './journey';
import {press, readAndPress} from './press';
import {says} from './says';
import {fillScenario, openScenarios} from './scenarios';
import {signIn} from './sign-in';
import {until} from './until';

journey('a robot vacuum cleans, rests, is out of reach, and goes home when it is told to', async at => {
  const {page, home} = at;
  const {tuya, clock, user} = home.world;
  await signIn(page, user);
  await page.getByText('Робот-пылесос', {exact: true}).click();
  await says(page, 'Зарядка завершена');
  await press(page, 'Настройка уборки');
  await page.getByRole('radio', {name: 'Три раза'}).click();
  await page.getByRole('radio', {name: 'Три раза', checked: true}).waitFor();
  await press(page, 'Назад');

  await press(page, 'Автоматическая уборка');
  await says(page, 'Умная уборка');
  // Twelve minutes pass for the home without any waiting, and the page must show the new cleaning
  // time unasked.
  clock.pass(12 * 60_000);
  await says(page, '12 мин');
  await readAndPress(page, 'Пауза');
  await says(page, 'Продолжить');

  tuya.setOnline('vacuum', false);
  // Out of reach, the robot must not offer to go on. Only after this has been seen is it brought
  // back, or the gap could go by unnoticed.
  await page.getByText('Продолжить').waitFor({state: 'detached'});
  tuya.setOnline('vacuum', true);
  await readAndPress(page, 'Выключить');
  await says(page, 'Переход на зарядку');
});

journey("a robot in somebody else's home, which the user was let into, is shown as it is now", async at => {
  const {page, home} = at;
  const {tuya, user} = home.world;
  // If the user had no account, the empty object would take the change and nothing would happen.
  Object.assign(tuya.accountOf(user) ?? {}, {isAdmin: false});
  await signIn(page, user);
  await page.getByText('Робот-пылесос', {exact: true}).click();
  // The delay is set just before the press, so that the busy button lasts long enough to be seen.
  tuya.delay = 1500;
  await press(page, 'Автоматическая уборка');
  await isBusy(page, 'Автоматическая уборка');
  await says(page, 'Умная уборка');
});

journey('a weekend scenario is changed to one day, has the vacuum clean, and is deleted', async at => {
  const {page, home} = at;
  const {tuya, clock, user} = home.world;
  await signIn(page, user);
  await page.getByText('Робот-пылесос', {exact: true}).click();
  await press(page, 'Настройки устройства');
  // Refused before the list is opened, so that its first load fails. The repeat can succeed only
  // after the refusals are cleared.
  tuya.refused.add('getAllTimerList');
  await press(page, 'Сценарии уборки');
  await says(page, 'Не удалось загрузить данные');
  tuya.refused.clear();
  await press(page, 'Повторить');
  await says(page, 'У вас пока что нет сценариев уборки');
  await fillScenario(page, 'Выходные дни');
  await press(page, 'Добавить сценарий');
  await says(page, 'Выходные дни');

  await page.getByText('Выходные дни').last().click();
  await says(page, 'Высокая');
  await choose(page, 'Повтор', 'Выбор дней');
  // The weekend stands for Saturday and Sunday. The click takes Saturday away, and the list then
  // shows ВС alone.
  await page.getByRole('checkbox', {name: 'Суббота', checked: true}).click();
  await press(page, 'Применить');
  // The first press confirms the days, this one saves the scenario.
  await readAndPress(page, 'Применить');
  await says(page, 'Сценарий успешно обновлен!');
  await says(page, 'ВС');
  expect(await page.getByText('Выходные дни').count()).toBe(0);

  // 7 * 24 * 60 + 5 is 10085 minutes, a week and five minutes more. Whatever day the world's clock
  // stands on, a Sunday start falls within it.
  clock.pass((7 * 24 * 60 + 5) * 60_000); // on a Sunday it begins when the week is over
  await until(page, () => Number(tuya.stateOf('vacuum').clean_time) > 0);
  // The vacuum must run with the settings of the scenario and not with those it had before.
  expect(tuya.stateOf('vacuum')).toMatchObject({suction: 'strong', cistern: 'low'});

  await page.getByText('ВС', {exact: true}).click();
  await choose(page, 'Повтор', 'Каждый день');
  tuya.refused.add('addTimer');
  // Adding is refused, so the change fails as a whole. The form stays open with the new days, and
  // the next attempt needs only another press.
  await press(page, 'Применить');
  await says(page, 'Что-то пошло не так. Попробуйте еще раз.');
  tuya.refused.clear();

  // An old scenario that the platform keeps is still listed beside the new one.
  tuya.refused.add('updateTimerStatus');
  // Now the new scenario is added and only the removal of the old one fails. A change is thus an
  // addition followed by a removal, and a failure between them leaves two scenarios.
  await press(page, 'Применить');
  await says(page, 'Ошибка удаления сценария. Попробуйте еще раз.');
  await says(page, 'Каждый день');
  tuya.refused.clear();

  await page.getByText('ВС', {exact: true}).click();
  await page.getByRole('button', {name: 'Удалить'}).dispatchEvent('click'); // under the message
  // The button is looked for inside the dialog, because the form behind it has one of the same
  // name.
  await page.getByRole('alertdialog').getByRole('button', {name: 'Удалить'}).click();
  await page.getByText('ВС', {exact: true}).waitFor({state: 'detached'});
  await says(page, 'Каждый день');

  // The scenario is switched off before it is changed. As a change puts a new one in place of the
  // old, the new one has to take over the off state.
  await page.getByRole('switch').last().click();
  await page.getByRole('switch', {checked: false}).waitFor();
  await page.getByText('Каждый день').last().click();
  await choose(page, 'Повтор', 'Выходные дни');
  await press(page, 'Применить');
  await says(page, 'Сценарий успешно обновлен!');
  // count does not wait, and would also be 0 on a list that is still empty. A switch must be there
  // first.
  await page.getByRole('switch').waitFor();
  expect(await page.getByRole('switch', {checked: true}).count()).toBe(0);
});

journey('a scenario that was switched off while it was being changed stays off', async ({page, home}) => {
  const {tuya, user} = home.world;
  // Puts a scenario into the home without the app, which then finds it like one made on another
  // phone.
  const other = timersOf(home.world);
  const dps = {1: true, 2: false, 4: 'strong', 5: 'low', 7: '2'};
  other('addTimer', {devId: 'vacuum', time: '07:00', loops: '1111111', dps, status: 1});
  const save = async () => {
    await press(page, 'Применить');
    await says(page, 'Сценарий успешно обновлен!');
    await page.getByRole('switch').waitFor();
    expect(await page.getByRole('switch', {checked: true}).count()).toBe(0);
  };
  // Set before the sign-in, so that the scenario's page opens with a failure. The repeat then has
  // to load what was missed.
  tuya.refused.add('getHomeDetail');
  await signIn(page, user);
  await openScenarios(page);
  await page.getByText('07:00').click();
  await says(page, 'Не удалось загрузить данные');
  tuya.refused.clear();
  await press(page, 'Повторить');
  await says(page, 'Высокая');
  // The form was loaded while the scenario was on. Saving must keep the state set meanwhile and
  // not the one the form remembers.
  other('updateTimerStatus', {devId: 'vacuum', ids: ['1'], timerUpdate: 'CLOSE'});
  await save();

  await page.getByRole('switch').click();
  await says(page, 'Сценарий успешно сохранен!');
  // With slow answers the switching off is still under way when the scenario is opened and saved.
  // The result must be off all the same.
  tuya.delay = 1500;
  await page.getByRole('switch').click();
  await page.getByText('07:00').click();
  await save();
});

/** The timers, as another phone of the user reaches them. */
const timersOf = ({tuya, user}: World) => {
  const sdk = tuya.sdkOf('other');
  const call = (module: string, operation: string, value: object) =>
    sdk.call(module, operation, value as never);
  // The platform signs in by a uid, for which the account's email is used here.
  const {email: uid, password} = tuya.accountOf(user) ?? {};
  // The sign-in goes through the same sdk before any timer is touched, so the returned function
  // acts for that user.
  call('TuyaUserModule', 'loginWithUid', {uid, password});
  return (operation: string, value: object) => call('TuyaTimerModule', operation, value);
};

journey('a scenario that the other phone has deleted leaves the list when it is deleted again', async at => {
  const {page, home, openPhone} = at;
  const other = await openPhone();
  const open = async (phone: Page) => {
    await signIn(phone, home.world.user);
    await openScenarios(phone);
  };
  // Goes as far as the confirmation and waits for no result, since the two phones meet different
  // ones.
  const remove = async (phone: Page) => {
    await phone.getByText('Каждый день').last().click();
    await press(phone, 'Удалить');
    await phone.getByRole('alertdialog').getByRole('button', {name: 'Удалить'}).click();
  };
  await open(page);
  await fillScenario(page);
  await press(page, 'Добавить сценарий');
  // The second phone signs in after the scenario was added, so it finds it in its list.
  await open(other);
  await remove(other);
  await says(other, 'У вас пока что нет сценариев уборки');

  // This page still lists the scenario that the other phone has removed. The deletion fails and
  // says so, but the list must then be empty as well, or the scenario could never be got rid of.
  await remove(page);
  await says(page, 'Ошибка удаления сценария. Попробуйте еще раз.');
  await says(page, 'У вас пока что нет сценариев уборки');
});
