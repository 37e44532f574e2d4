/*
 * Draws rows of cards that scroll sideways on a page that scrolls down: the categories first, then
 * a row for each group of tags. A header leads to everything in its row, while a card reports its
 * own ID, and categories and tags have separate handlers for both. The retry block, when asked
 * for, stands below the rows that did load and does not replace them.
 */
import {memo} from 'react';
import {FlatList, StyleSheet} from 'react-native';
import type {CookingTag, RecipeCategory} from '@/shared/api';
import {strip} from '@/shared/platform/strip';
import {Box} from '@/shared/ui/atoms';
import {NotLoaded, PageTemplate} from '@/shared/ui/templates';
import {Item} from '@/widgets/recipe-choice-card';
import {HeaderCategory} from './header-category';

type RecipesProps = {
  /**
   * While this is undefined, the header stands over a row without cards.
   */
  dataCategory?: RecipeCategory[];
  /** By groups, none of them empty. */
  dataCookingTag: CookingTag[][];
  /** Given when not all of them could be had. */
  onRetry?: () => void;
  onPressCategory: () => void;
  onPressCategoryItem: (id: number) => void;
  /** Hears of the first tag of the group. */
  onPressCookingTag: (tag: CookingTag) => void;
  onPressCookingTagItem: (id: number) => void;
};

/**
 * A group is split so that its first tag can be checked: an empty group gives undefined and draws
 * nothing. That first tag also supplies the key and the name of the header, so a GroupID must not
 * appear in two groups.
 */
export const Recipes = memo(
  ({
    dataCategory,
    dataCookingTag,
    onRetry,
    onPressCategory,
    onPressCategoryItem,
    onPressCookingTag,
    onPressCookingTagItem,
  }: RecipesProps) => (
    <PageTemplate isScrollable backgroundVariant="additional">
      <HeaderCategory name="Категории" onPress={onPressCategory} />
      <Cards data={dataCategory} onPress={onPressCategoryItem} />
      {dataCookingTag.map(
        ([first, ...others]) =>
          first && (
            <Box key={first.GroupID}>
              <HeaderCategory name={first.GroupName} onPress={() => onPressCookingTag(first)} />
              <Cards data={[first, ...others]} onPress={onPressCookingTagItem} />
            </Box>
          ),
      )}
      {onRetry && <NotLoaded px={12} onRetry={onRetry} />}
      <Box height={60} />
    </PageTemplate>
  ),
);

/**
 * Tags are passed here too; TypeScript accepts them by their shape.
 */
type CardsProps = {data?: RecipeCategory[]; onPress: (id: number) => void};

/**
 * IDs serve as keys and must be unique within a row. The first four cards are drawn at once, and
 * the rest follow.
 */
const Cards = ({data, onPress}: CardsProps) => (
  <FlatList
    horizontal
    {...strip}
    initialNumToRender={4}
    data={data}
    keyExtractor={({ID}) => String(ID)}
    renderItem={({item}) => <Item item={item} onPress={onPress} />}
    style={styles.row}
    contentContainerStyle={styles.cards}
  />
);

/**
 * A FlatList grows to fill its parent by default; flexGrow 0 holds the row to the height of its
 * cards.
 */
const styles = StyleSheet.create({
  row: {flexGrow: 0},
  cards: {gap: 4, paddingHorizontal: 12},
});
