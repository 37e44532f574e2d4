import type {CookingTag} from '@/shared/api';

/** The tags by their groups, in the order in which each group comes first. */
export const transformData = (tags: CookingTag[] = []) => {
  const groups = new Map<number | undefined, CookingTag[]>();
  for (const tag of tags) groups.set(tag.GroupID, [...(groups.get(tag.GroupID) ?? []), tag]);
  return [...groups.values()];
};
