import type {CookingTag, RecipeCategory} from '@/shared/api';
import {transformData as groupTags} from '../transform-data';

/** The choices of the filters screen, each with whether it is chosen. */
const choices = (items: RecipeCategory[], chosen: number[]) =>
  items.map(({ID, Name}) => ({ID, Name, Used: chosen.includes(ID)}));

export const transformData = (tags: CookingTag[] = [], chosen: number[] = []) =>
  groupTags(tags).map(group => ({
    groupId: group[0]?.GroupID,
    groupName: group[0]?.GroupName,
    group: choices(group, chosen),
  }));

/** All categories are one group. */
export const transformData2 = (categories: RecipeCategory[] = [], chosen: number[] = []) => [
  {groupName: 'Категории блюд', group: choices(categories, chosen)},
];
