/*
 * The opening page of a recipe book, with categories and grouped cooking tags side by side. A
 * press on a single item opens the list filtered by it alone, and the other two presses open the
 * page with all categories or with one group of tags.
 */
import {useMemo} from 'react';
import {Recipes} from '@/pages/recipes';
import {joinWaits} from '@/shared/api/query';
import {useHandler} from '@/shared/lib/handlers';
import {useMove} from '@/shared/routes';
import {recipesOf, useHeader} from './headers';
import type {OfBook, RecipeRoutes} from './routes';
import {transformData} from './transform-data';
import {useBookCategories, useBookTags} from './use-book';
import {useChoice} from './use-choice';

export const RecipesConnector = ({cmsDeviceId, deviceName}: OfBook) => {
  useHeader(recipesOf, deviceName);
  const {to} = useMove<RecipeRoutes>();
  const {listCategory, listCookingTag} = useChoice();
  const categories = useBookCategories(cmsDeviceId);
  const tags = useBookTags(cmsDeviceId);
  // Grouping builds new arrays at each call, so the memo keeps the same groups until the tags
  // change. Before they are read the groups are an empty list, while the categories are still
  // undefined. The group's name travels with its id because the next screen takes its title from
  // it.
  return (
    <Recipes
      dataCategory={categories.data}
      dataCookingTag={useMemo(() => transformData(tags.data), [tags.data])}
      onRetry={joinWaits(categories, tags).onRetry}
      onPressCategory={useHandler(() => to('Category'))}
      onPressCategoryItem={listCategory}
      onPressCookingTag={useHandler(({GroupID, GroupName}) =>
        to('CookingTags', {CookingTagsID: GroupID, CookingTagsGroupName: GroupName}),
      )}
      onPressCookingTagItem={listCookingTag}
    />
  );
};
