import {memo} from 'react';
import {FlatList, Keyboard, StyleSheet} from 'react-native';
import type {RecipeSearchResult} from '@/shared/api';
import {Box} from '@/shared/ui/atoms';
import {NotLoaded, PageTemplate} from '@/shared/ui/templates';
import {ItemRecipe, useRecipeRowHeight} from './item-recipe';
import {RecipeNotFound} from './recipe-not-found';
import {SEARCH_HEIGHT, Search} from './search';

type RecipesListProps = {
  /** Nothing until the search has been answered. */
  data?: RecipeSearchResult;
  /** Given when the search could not be made. */
  onRetry?: () => void;
  searchtext: string;
  onPressRecipeItem: (id: number) => void;
  onPressFilters: () => void;
  onChangeText: (text: string) => void;
};

export const RecipesList = memo(
  ({data, onRetry, searchtext, onPressRecipeItem, onPressFilters, onChangeText}: RecipesListProps) => {
    const rowHeight = useRecipeRowHeight();
    return (
      <PageTemplate backgroundVariant="additional">
        <FlatList
          data={data?.recipes}
          keyExtractor={({id}) => String(id)}
          renderItem={({item}) => <ItemRecipe item={item} onPressRecipeItem={onPressRecipeItem} />}
          // Every row is as high as the next: the list need not draw one to know where it lies.
          getItemLayout={(_, index) => ({
            length: rowHeight,
            offset: TOP + SEARCH_HEIGHT + rowHeight * index,
            index,
          })}
          // Each batch of new rows goes over all that are kept: two screens on either side keep it within a frame.
          windowSize={5}
          maxToRenderPerBatch={3}
          ListHeaderComponent={
            <Search onPressFilters={onPressFilters} onChangeText={onChangeText} searchtext={searchtext} />
          }
          ListEmptyComponent={
            onRetry ? (
              <NotLoaded onRetry={onRetry} />
            ) : data?.CountRecipe === 0 ? (
              <RecipeNotFound id={1} />
            ) : null
          }
          ListFooterComponent={<Box height={60} />}
          contentContainerStyle={styles.page}
          keyboardShouldPersistTaps="handled"
          onScrollBeginDrag={Keyboard.dismiss}
        />
      </PageTemplate>
    );
  },
);

const TOP = 10;

const styles = StyleSheet.create({page: {flexGrow: 1, paddingTop: TOP, paddingHorizontal: '3.2%'}});
