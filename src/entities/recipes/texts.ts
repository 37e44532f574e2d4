import type {RecipeDetails, RecipeIngredient} from '@/shared/api';
import {getPlural} from '@/shared/lib/plural';

export const countRecipe = (count: number) => `${count} ${getPlural(count, 'рецепт', 'рецепта', 'рецептов')}`;

export const countFilters = (count: number) =>
  `${count} ${getPlural(count, 'фильтр', 'фильтра', 'фильтров')}`;

/** How much of an ingredient goes in, for so many times the recipe. */
export const amountText = ({Amount = 0, Measure = ''}: RecipeIngredient, times = 1) =>
  Amount === 0 ? 'по вкусу' : `${roundDown(Amount * times)} ${Measure}`;

/** To two decimals. 2.3 times 100 is held as 229.99…: what counts is the number that it reads as. */
const roundDown = (value: number) => Math.floor(Number((value * 100).toPrecision(12))) / 100;

/** Nobody cooks less than half a portion. A recipe that doesn't count them is cooked as it is written. */
export const portionFactor = ({countportion}: Pick<RecipeDetails, 'countportion'>) =>
  countportion ? Math.max(countportion, 0.5) / countportion : 1;

/** For somebody who goes shopping. */
export const shoppingList = (name = '', ingredients: RecipeIngredient[]) =>
  [name, '', ...ingredients.map(one => `${one.Ingredient ?? ''} ${amountText(one)}`), ''].join('\n');
