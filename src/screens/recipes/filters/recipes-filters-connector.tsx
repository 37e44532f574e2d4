/*
 * Offers categories and cooking tags as chips that change the shared filters at each press, so the
 * list of recipes follows before this screen is left. The page's own button therefore has nothing
 * to apply and just moves to that list, while the header's button clears the filters.
 */
import {useLayoutEffect, useState} from 'react';
import {
  clearFilters,
  toggleCategory,
  toggleCookingTag,
  useFilters,
  useFiltersCount,
} from '@/entities/recipes';
import {RecipesFilters} from '@/pages/recipes-filters';
import {useMove} from '@/shared/routes';
import {Typography} from '@/shared/ui/atoms';
import {HeaderItem} from '@/shared/ui/molecules';
import {useHeaderButton} from '@/shared/ui/stack';
import type {OfBook, RecipeRoutes} from '../routes';
import {useBookCategories, useBookTags} from '../use-book';
import {transformData, transformData2} from './transform-data';

export const RecipesFiltersConnector = ({cmsDeviceId}: OfBook) => {
  const {to} = useMove<RecipeRoutes>();
  // These are read anew at each render, while the offered chips below are kept from the first one:
  // a press changes which chips are marked `Used`, not which chips there are.
  const {categories, cookingTags} = useFilters();
  // What comes later would move the chips under a finger.
  const [offered] = useState({
    categories: useBookCategories(cmsDeviceId).data,
    tags: useBookTags(cmsDeviceId).data,
  });
  const setHeaderButton = useHeaderButton();
  // A layout effect sets the button before the screen is painted, so the header doesn't show up
  // without it first. `clearFilters` is imported and stays the same, so only the setter is a
  // dependency.
  useLayoutEffect(() => setHeaderButton(<ClearFilters onPressClear={clearFilters} />), [setHeaderButton]);
  return (
    <RecipesFilters
      dataCategory={transformData2(offered.categories, categories)}
      dataCookingTag={transformData(offered.tags, cookingTags)}
      onPressCategoryItem={toggleCategory}
      onPressCookingTagItem={toggleCookingTag}
      counterFilters={useFiltersCount()}
      onPressFilters={() => to('RecipesList')}
    />
  );
};

const ClearFilters = ({onPressClear}: {onPressClear: () => void}) => (
  <HeaderItem onPress={onPressClear}>
    <Typography variant="text2">Сбросить</Typography>
  </HeaderItem>
);
