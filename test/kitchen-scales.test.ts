/*
 * Weighs products on a simulated kitchen scale and checks the sums on the page, along with the
 * person's own products in the account. Weight comes either from `scale.pour` or from typing into
 * the field, and both end in one list with its grams and kilocalories. `find` looks a product up
 * and picks it, and the journeys go on from there. The later ones disturb this flow with a second
 * tab, a lost answer, a slow request and a product that vanishes.
 */
import type {Page} from 'playwright-core';
import {journey} from './journey';
import {loseAnswer} from './lose-answer';
import {openTab} from './open-tab';
import {press, readAndPress} from './press';
import {says} from './says';
import {signIn} from './sign-in';
import {SLOW_MS} from './slow-down';
import {swipeAway} from './swipe-away';
import {until} from './until';

const find = async (page: Page, name: string) => {
  await page.getByPlaceholder('Введите название продукта').fill(name);
  await press(page, name);
};

journey('what goes into a dish is weighed, typed, corrected and summed up', async ({page, home}) => {
  const {user, kitchenScale: scale} = home.world;
  await signIn(page, user);
  await press(page, 'Кухонные весы');
  scale.pour(200);
  await says(page, '200 г');
  // The weight is taken at this press: 200 g of chicken make 380 kilocalories, although the scale
  // carries 300 g by the time the product is found.
  await press(page, 'Добавить');
  scale.pour(100); // too late: the product has the weight that was pressed for
  await find(page, 'Курица на пару');
  await says(page, '380'); // kilocalories

  await press(page, 'Выбор продуктов');
  await find(page, 'Яблоко на пару');
  await page.getByPlaceholder('0').fill('50');
  await press(page, 'Сохранить');
  // 200 g weighed and 50 g typed.
  await says(page, '250 г');
  await press(page, 'Яблоко на пару');
  await page.getByPlaceholder('0').fill('150');
  await press(page, 'Сохранить');
  // The apple has 52 kilocalories in 100 g, so 150 g make 78, and 380 + 78 = 458.
  await says(page, '458');

  scale.isInReach = false;
  await says(page, 'Недоступно');
  // The list has to stay editable while the scale is away. Without the chicken only the apple's 78
  // are left.
  await swipeAway(page, 'Курица на пару');
  await says(page, '78');
  scale.isInReach = true;
  await readAndPress(page, 'Переподключиться');
  // What lies on the scale, 200 + 100, and not the 150 g that the list still holds.
  await says(page, '300 г');

  await press(page, 'Удалить взвешенные продукты');
  await press(page, 'Удалить');
  await says(page, 'Взвешенных продуктов нет');
});

journey('what is weighed in one tab is not lost to what another one weighs', async ({page, home}) => {
  await signIn(page, home.world.user);
  const other = await openTab(page);
  const weigh = async (tab: Page, product: string) => {
    await press(tab, 'Выбор продуктов');
    await find(tab, product);
    await tab.getByPlaceholder('0').fill('50');
    await press(tab, 'Сохранить');
  };
  // Both tabs open the list while it is empty. The second to save knows nothing of the first one's
  // product unless it is told, and could write over it.
  for (const tab of [page, other]) await press(tab, 'Кухонные весы');
  await weigh(page, 'Курица на пару');
  await weigh(other, 'Яблоко на пару');
  await says(page, 'Яблоко на пару');
  // After a reload the tab shows what was really kept, not what it had in memory.
  await other.reload();
  await press(other, 'Кухонные весы');
  await says(other, 'Курица на пару');
});

journey('a product of the person’s own is added, changed, weighed and deleted', async ({page, home}) => {
  const {user} = home.world;
  await signIn(page, user);
  await press(page, 'Кухонные весы');
  await press(page, 'Мои продукты');
  await press(page, 'Добавить продукты');
  // Typed with a decimal comma; the account must get the number 18.6.
  const values = {Название: 'Сырники', Белки: '18,6', Жиры: '3,6', Углеводы: '18,2', 'Ккал на 100г': '183'};
  for (const [label, value] of Object.entries(values))
    await page.getByLabel(label, {exact: true}).fill(value);
  await loseAnswer(page, /v1.products.my$/);
  await page.getByRole('button', {name: 'Сохранить', exact: true}).click();
  await says(page, 'Произошла ошибка, повторите позже.');
  await page.getByRole('checkbox').click();
  await page.getByRole('button', {name: 'Сохранить', exact: true}).click();
  await press(page, 'Понятно'); // it will be looked through before others see it
  await press(page, 'Сырники');
  // Exactly one product: the save that ended in an error and its repetition must not make two.
  expect(user.products).toMatchObject([{name: 'Сырники', proteinGrams: 18.6, shared: true}]);

  await page.getByLabel('Жиры', {exact: true}).fill('4');
  await page.getByRole('button', {name: 'Сохранить', exact: true}).click();
  await press(page, 'Понятно');
  await says(page, '4 г');
  await press(page, 'Назад');
  await press(page, 'Выбор продуктов');
  await find(page, 'Сырники');
  await page.getByPlaceholder('0').fill('300');
  await press(page, 'Сохранить');
  // 183 kilocalories in 100 g, three times.
  await says(page, '549');

  await press(page, 'Мои продукты');
  await swipeAway(page, 'Сырники');
  await until(page, () => user.products.length === 0);
  await says(page, 'Список продуктов пуст');
});

journey(
  'own products are not said to be none before they have come, and lead back once they have gone',
  async ({page, home}) => {
    const {user} = home.world;
    const grams = {proteinGrams: 18, fatGrams: 3, carbohydratesGrams: 18};
    user.products.push({id: 'own', name: 'Сырники', calories: 183, shared: false, ...grams});
    await signIn(page, user);
    await press(page, 'Кухонные весы');
    await page.route('**/products/my', async route => {
      await page.waitForTimeout(SLOW_MS);
      await route.continue();
    });
    await press(page, 'Мои продукты');
    await page.getByRole('button', {name: 'Добавить'}).last().waitFor();
    // `count` does not wait, so this looks at the page while the answer is still held back.
    expect(await page.getByText('Список продуктов пуст').count()).toBe(0);
    await says(page, 'Сырники');
    // Removed behind the page's back: the row is still shown, and pressing it has to lead to the
    // empty list.
    user.products.pop();
    await press(page, 'Сырники');
    await says(page, 'Список продуктов пуст');
  },
);
