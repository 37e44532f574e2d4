/*
 * Checks the wording of counts and amounts, the reading of steps, and the filter actions together
 * with their counter. The filter cases work on the module's own two stores, which nothing resets
 * between tests, so each case first brings them to a state that it knows.
 */
import {
  $filters,
  $filtersCount,
  chooseOnly,
  clearFilters,
  filtersModel,
  toggleCategory,
  toggleCookingTag,
} from './filters';
import {inOrder, programOf} from './steps';
import {amountText, countFilters, countRecipe, portionFactor, shoppingList} from './texts';

// 112 takes the form of 12, not that of 2, so the last digit alone can't decide.
test.each([
  [0, '0 рецептов', '0 фильтров'],
  [1, '1 рецепт', '1 фильтр'],
  [22, '22 рецепта', '22 фильтра'],
  [112, '112 рецептов', '112 фильтров'],
])('%i are counted', (count, recipes, filters) => {
  expect([countRecipe(count), countFilters(count)]).toEqual([recipes, filters]);
});

// Amounts are cut, not rounded: 0.999 is 99.9 hundredths, floored to 99, hence 0.99. A quarter
// portion is raised to half of one, so the factor is 0.5 / 0.25 = 2 and 1.1 reads 2.2.
test.each<[number, number | undefined, string]>([
  [2.3, 4, '2.3 г'],
  [1.005, 2, '1 г'],
  [0.999, 1, '0.99 г'],
  [1.1, 0.25, '2.2 г'],
  [500, undefined, '500 г'],
  [0, 4, 'по вкусу'],
])('%d g in a recipe for %s portions read "%s"', (Amount, countportion, text) => {
  expect(amountText({Amount, Measure: 'г'}, portionFactor({countportion}))).toBe(text);
});

test('a shopping list tells the amounts of the whole recipe', () => {
  const ingredients = [
    {Ingredient: 'Тыква', Amount: 400.129, Measure: 'г'},
    {Ingredient: 'Соль', Amount: 0},
  ];
  expect(shoppingList('Рагу', ingredients)).toBe('Рагу\n\nТыква 400.12 г\nСоль по вкусу\n');
});

test('steps are read by their numbers, and the program is that of the step which the cloud tells first', () => {
  const DescriptionList = [3, 1, 2].map(NumberStep => ({NumberStep, Presets: [{Name: `of ${NumberStep}`}]}));
  expect(inOrder(DescriptionList).map(({NumberStep}) => NumberStep)).toEqual([1, 2, 3]);
  expect(programOf({DescriptionList})).toEqual({Name: 'of 3'});
  // A first step without presets yields nothing; the later ones aren't searched.
  expect(programOf({DescriptionList: [{}, ...DescriptionList]})).toBeUndefined();
});

describe('filters', () => {
  // Removing a choice drops its key from the state, so a missing list is read as an empty one.
  const chosen = () => {
    const {categories = [], cookingTags = [], searchtext} = $filters.getState();
    return {categories, cookingTags, searchtext, count: $filtersCount.getState()};
  };

  test('a choice on the first screen stands alone, whatever was chosen and searched for', () => {
    toggleCookingTag(1);
    toggleCookingTag(2);
    filtersModel.setSearchText('суп');
    chooseOnly({categories: [7]});
    expect(chosen()).toEqual({categories: [7], cookingTags: [], searchtext: '', count: 1});
    chooseOnly({cookingTags: [3]});
    expect(chosen()).toEqual({categories: [], cookingTags: [3], searchtext: '', count: 1});
  });

  test('one category and any number of tags are counted; all are given up but the search', () => {
    clearFilters();
    filtersModel.setSearchText('суп');
    // The second category takes the place of the first, so together they count as 1.
    for (const id of [1, 2]) toggleCategory(id);
    // The second 5 takes the first one back: the count goes from 1 to 3, then down to 2.
    for (const id of [5, 6, 5]) toggleCookingTag(id);
    expect(chosen()).toEqual({categories: [2], cookingTags: [6], searchtext: 'суп', count: 2});
    toggleCategory(2);
    expect(chosen()).toEqual({categories: [], cookingTags: [6], searchtext: 'суп', count: 1});
    clearFilters();
    expect(chosen()).toEqual({categories: [], cookingTags: [], searchtext: 'суп', count: 0});
  });
});
