/*
 * Lists the category groups and then the tag groups on a scrolling page, with an apply button held
 * over it. Both kinds are drawn by the same component and differ in their handler, so the caller
 * knows which kind an id belongs to. The page keeps no choices: after a press the caller has to
 * pass new groups and a new counter.
 */
import {countFilters} from '@/entities/recipes';
import {Box} from '@/shared/ui/atoms';
import {FloatingButton} from '@/shared/ui/molecules';
import {PageTemplate} from '@/shared/ui/templates';
import {CategoryHeaderFilter, type FilterGroup} from './category-header-filter';

type RecipesFiltersProps = {
  /**
   * Keyed by groupName, so these names must differ from one another; the tag groups are keyed by
   * groupId.
   */
  dataCategory: FilterGroup[];
  dataCookingTag: FilterGroup[];
  onPressCategoryItem: (id: number) => void;
  onPressCookingTagItem: (id: number) => void;
  /**
   * Taken as given, not counted from the Used flags, so the caller must keep the two in step.
   */
  counterFilters: number;
  onPressFilters: () => void;
};

export const RecipesFilters = ({
  dataCategory,
  dataCookingTag,
  onPressCategoryItem,
  onPressCookingTagItem,
  counterFilters,
  onPressFilters,
}: RecipesFiltersProps) => (
  <PageTemplate backgroundVariant="primary">
    <PageTemplate isScrollable backgroundVariant="primary">
      {dataCategory.map(group => (
        <CategoryHeaderFilter key={group.groupName} {...group} onPressItem={onPressCategoryItem} />
      ))}
      {dataCookingTag.map(group => (
        <CategoryHeaderFilter key={group.groupId} {...group} onPressItem={onPressCookingTagItem} />
      ))}
      <Box height={160} />
    </PageTemplate>
    <FloatingButton
      name={`Применить ${countFilters(counterFilters)}`}
      onPress={onPressFilters}
      bottomAndroid={20}
      bottomIos={10}
    />
  </PageTemplate>
);
