import {createApi} from 'effector';
import {useUnit} from 'effector-react';
import {blank, list, number, orElse, record, type Shaped, text} from '@/shared/lib/shape';
import {createAppStore} from '@/shared/lib/store';

const filters = record(
  {searchtext: orElse(text, '')},
  {
    /** One at most. */
    categories: list(number),
    cookingTags: list(number),
    /** The recipe opened last. */
    recipeTranslateId: number,
  },
);

type Filters = Shaped<typeof filters>;

const initial = blank(filters);

/** What the list of recipes is narrowed by. The phone keeps it, whoever signs in. */
export const $filters = createAppStore(initial, {persist: 'filters', shape: filters});

export const filtersModel = createApi($filters, {
  setCookingTags: (state, cookingTags: number[]) => ({...state, cookingTags}),
  addCookingTags: (state, id: number) => ({
    ...state,
    cookingTags: [...new Set(state.cookingTags).add(id)],
  }),
  removeCookingTags: (state, id: number) =>
    state.cookingTags?.includes(id)
      ? {...state, cookingTags: state.cookingTags.filter(one => one !== id)}
      : state,
  removeAllCookingTags: ({cookingTags: _, ...state}): Filters => state,
  setCategory: (state, categories: number[]) => ({...state, categories}),
  removeCategory: ({categories: _, ...state}): Filters => state,
  setSearchText: (state, searchtext: string) => ({...state, searchtext}),
  removeSearchText: state => ({...state, searchtext: ''}),
  setRecipeTranslateId: (state, recipeTranslateId: number) => ({...state, recipeTranslateId}),
  resetAll: () => initial,
});

/** How many tags are chosen, and one more for a category: whoever changes those changes this too. */
export const $filtersCount = createAppStore(0, {persist: 'filtersCount', shape: number});

export const filtersCountModel = createApi($filtersCount, {
  increment: count => count + 1,
  decrement: count => count - 1,
  setCount: (_, count: number) => count,
  resetCount: () => 0,
});

export const useFilters = () => useUnit($filters);
export const useFiltersCount = () => useUnit($filtersCount);

/** Leaves this choice alone of all, and nothing searched for. */
export const chooseOnly = ({categories, cookingTags}: Pick<Filters, 'categories' | 'cookingTags'>) => {
  clearFilters();
  if (categories) filtersModel.setCategory(categories);
  if (cookingTags) filtersModel.setCookingTags(cookingTags);
  filtersModel.setSearchText('');
  filtersCountModel.setCount(1);
};

/** The search text stays. */
export const clearFilters = () => {
  filtersCountModel.setCount(0);
  filtersModel.removeAllCookingTags();
  filtersModel.removeCategory();
};

/** Takes the category in place of another one; the chosen one is given up. */
export const toggleCategory = (id: number) => {
  const {categories = []} = $filters.getState();
  if (categories.includes(id)) {
    filtersCountModel.decrement();
    filtersModel.removeCategory();
  } else {
    filtersModel.setCategory([id]);
    if (!categories.length) filtersCountModel.increment();
  }
};

export const toggleCookingTag = (id: number) => {
  if ($filters.getState().cookingTags?.includes(id)) {
    filtersCountModel.decrement();
    filtersModel.removeCookingTags(id);
  } else {
    filtersCountModel.increment();
    filtersModel.addCookingTags(id);
  }
};
