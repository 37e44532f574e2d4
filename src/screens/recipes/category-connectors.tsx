/*
 * Both screens put their items into the same `Category` page: one the categories of the device's
 * book, the other the cooking tags of a single group. A press goes through `useChoice`, which
 * replaces the filters and opens the list of recipes.
 */
import {useMemo} from 'react';
import {Category} from '@/pages/recipe-category';
import {titled, useHeader} from './headers';
import type {OfBook, RecipeRoutes} from './routes';
import {useBookCategories, useBookTags} from './use-book';
import {useChoice} from './use-choice';

export const CategoryConnector = ({cmsDeviceId}: OfBook) => (
  <Category {...useBookCategories(cmsDeviceId)} onPressItem={useChoice().listCategory} />
);

type Props = OfBook & RecipeRoutes['CookingTags'];

export const CookingTagsConnector = ({cmsDeviceId, CookingTagsID, CookingTagsGroupName = ''}: Props) => {
  useHeader(titled, CookingTagsGroupName);
  const {data: tags, onRetry} = useBookTags(cmsDeviceId);
  // Without a `CookingTagsID` this keeps the tags that have no `GroupID` either. Until the tags
  // are read it stays undefined, not an empty list.
  const ofGroup = useMemo(
    () => tags?.filter(({GroupID}) => GroupID === CookingTagsID),
    [tags, CookingTagsID],
  );
  return <Category data={ofGroup} onRetry={onRetry} onPressItem={useChoice().listCookingTag} />;
};
