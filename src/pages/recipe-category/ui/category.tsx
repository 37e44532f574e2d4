/*
 * Lists recipe categories in a grid of two columns, with spacing derived from the window's width
 * so that it scales with the screen. Once `onRetry` is given, a page for retrying replaces the
 * grid, even if there is data.
 */
import {memo} from 'react';
import {FlatList, useWindowDimensions} from 'react-native';
import type {RecipeCategory} from '@/shared/api';
import {Box} from '@/shared/ui/atoms';
import {LoadingPageTemplate, PageTemplate} from '@/shared/ui/templates';
import {ItemCategoryCooking} from '@/widgets/recipe-choice-card';

type CategoryProps = {
  data?: RecipeCategory[];
  /** Given when they could not be had. */
  onRetry?: () => void;
  onPressItem: (id: number) => void;
};

/** All the categories, or all the cooking tags of one group. */
export const Category = memo(({data, onRetry, onPressItem}: CategoryProps) => {
  const {width} = useWindowDimensions();
  // Each row has this margin above and below, and React Native does not collapse margins, so rows
  // stand 2.8 % of the width apart, close to the 2.85 % between columns.
  const gap = 0.014 * width;
  // Reckons with two cards of 45.73 % of the width and splits the remaining 8.54 % evenly into
  // left edge, middle and right edge: about 11.4 each at a width of 400.
  const between = ((1 - 2 * 0.4573) / 3) * width;
  if (onRetry) return <LoadingPageTemplate backgroundColor="additional" onRetry={onRetry} />;
  return (
    <PageTemplate backgroundVariant="additional">
      <FlatList
        numColumns={2}
        initialNumToRender={10}
        data={data}
        keyExtractor={({ID}) => String(ID)}
        renderItem={({item}) => <ItemCategoryCooking item={item} onPress={onPressItem} />}
        contentContainerStyle={{paddingTop: gap}}
        columnWrapperStyle={{gap: between, marginHorizontal: between, marginVertical: gap}}
        ListFooterComponent={<Box height={130} />}
      />
    </PageTemplate>
  );
});
