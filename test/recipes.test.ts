/*
 * Leads from an appliance's page through its recipe book to a recipe that the appliance takes
 * over. The journeys search, filter and start recipes, and then look at the simulated cooker or
 * oven to see what really arrived. Between them they cover answers in the wrong order, two tabs
 * side by side, a cloud that fails at first and an oven that refuses.
 */
import {EXECUTE} from '../home/appliances/multicooker-body';
import {type At, journey} from './journey';
import {openTab} from './open-tab';
import {press, readAndPress} from './press';
import {says} from './says';
import {signIn} from './sign-in';
import {until} from './until';

const openBook = async ({page, home}: At, device: string) => {
  // The book is shown only with these settings on. They are set before the reload, so that the app
  // finds them when it starts.
  home.world.phone.settings.remoteConfig = {is_recipes_available: true, is_cooking_recipes_available: true};
  await page.reload();
  await signIn(page, home.world.user);
  await press(page, device);
  await press(page, 'Книга рецептов');
};

journey('a soup is found by its kind, by what it is made of and by its name, and cooked', async at => {
  const {page, home} = at;
  await openBook(at, 'Скороварка');
  await press(page, 'Первые блюда');
  await says(page, 'Суп из тыквы');
  await press(page, 'Фильтры');
  await press(page, 'Основной продукт');
  await page.getByRole('checkbox', {name: 'Рыба'}).click();
  // The kind counts as a filter too: "Первые блюда" and "Рыба" make 2. In the journey with two
  // tabs the kind alone makes 1.
  await press(page, 'Применить 2 фильтра');

  // The answer to the first letters comes after that to the whole word.
  const search = page.getByPlaceholder('Искать рецепт');
  let answerLate = () => {};
  await page.route(/searchRecipe/, async route => {
    // Holds back only the search for the single letter, until answerLate is called; any other
    // search goes on at once.
    if (route.request().postDataJSON().Name === 'л') await new Promise<void>(done => (answerLate = done));
    await route.continue();
  });
  const early = page.waitForRequest(/searchRecipe/);
  await search.fill('л');
  // Makes sure that the first search has really left. If the whole word were typed sooner, the app
  // might never ask for the letter, and nothing would overtake anything.
  await early;
  // The spaces around the word must not keep the soup from being found.
  await search.fill(' треск ');
  await says(page, 'Крем-суп из трески');
  // Begins to listen before the held request is let go, or its answer could slip by. The answer to
  // the whole word is already on the page, so this can only be the late one.
  const late = page.waitForResponse(/searchRecipe/);
  answerLate();
  await late;
  await says(page, 'Крем-суп из трески');
  // Salmon fits the letter "л" but not the word that stands in the field, so its soup would betray
  // that the late answer had replaced the right one.
  expect(await page.getByText(/суп из лосося/i).count()).toBe(0);

  await page.getByText('Крем-суп из трески').click();
  await press(page, 'Запустить рецепт');
  await says(page, '45 мин');
  const {body} = home.world.cooker;
  await until(page, () => body.food.cookMinutes === 45);
  // Starting a recipe only hands over its settings, here 45 minutes; the cooker must not heat
  // before somebody presses the button.
  expect(body.now().state).not.toBe(EXECUTE);
  await readAndPress(page, 'Включить');
  await until(page, () => body.now().state === EXECUTE);
});

journey('who looks for recipes in one tab leaves those of another as they are', async at => {
  const {page} = at;
  await openBook(at, 'Скороварка');
  await press(page, 'Первые блюда');
  await says(page, 'Суп из тыквы');
  const other = await openTab(page);
  await press(other, 'Кофеварка');
  await press(other, 'Книга рецептов');
  await press(other, 'Пряности');
  await other.getByPlaceholder('Искать рецепт').fill('корица');
  await says(other, 'Кофе с ароматом корицы');
  await press(page, 'Фильтры');
  await press(page, 'Применить 1 фильтр');
  // The word typed in the other tab fits none of these soups, so this one would be gone if the
  // tabs shared their search.
  await says(page, 'Суп из тыквы');
});

journey('recipes come once the cloud is back; one without pictures and steps can be read too', async at => {
  const {page, home} = at;
  const {cloud} = home.world;
  // Each of the two lists fails once, so the next question for it is answered as usual.
  for (const list of ['category', 'cookingTags']) cloud.answerNext(`GET /v1/recipes/${list}`, 500);
  await openBook(at, 'Кофеварка');
  await says(page, 'Произошла ошибка, повторите позже.');
  await page.context().setOffline(true);
  // The browser tells the page that the network is back, and the lists must then come without a
  // press on any button.
  await page.context().setOffline(false);
  await press(page, 'Пряности');
  await page.getByText('Кофе с ароматом корицы').click();
  await says(page, '5 г');
  await press(page, 'Вернуться к устройству');
  await says(page, 'Книга рецептов');
});

journey(
  'an oven that only keeps a dish warm takes the next recipe; a locked one does not, and is told of',
  async at => {
    const {page, home} = at;
    const {oven, clock} = home.world;
    oven.carryOut?.('SetProgram', {program: 8});
    oven.carryOut?.('Start', {});
    // Moves the clock of the simulated world by 40 minutes, 40 times 60,000 ms, so that the baking
    // is over without a real wait.
    clock.pass(40 * 60_000);
    await openBook(at, 'Духовка');
    await press(page, 'Вторые блюда');
    await page.getByText('Запеканка из трески').click();
    await press(page, 'Запустить рецепт');
    await says(page, 'Запекание');
    expect(oven.food).toMatchObject({program: 2});

    oven.panel.isBlocked = true;
    await press(page, 'Книга рецептов');
    await press(page, 'Выпечка');
    await page.getByText('Пирог из яблок').click();
    await press(page, 'Запустить рецепт');
    await says(page, 'Произошла ошибка, повторите позже.');
    await says(page, 'Запекание');
    // The refused pie must leave the casserole's program as it was.
    expect(oven.food).toMatchObject({program: 2, temperature: 200});
  },
);
