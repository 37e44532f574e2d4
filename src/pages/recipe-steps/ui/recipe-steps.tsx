/*
 * Shows the steps of a recipe as a horizontal pager, with a row of dots and a return button below
 * it. The list goes through inOrder once, and the result feeds both the slides and the dot count,
 * so the two agree. Scrolling writes the index of the nearest slide into state, and that state
 * colours the dots. Nothing runs the other way: the dots cannot move the pager.
 */
import {useState} from 'react';
import {FlatList, StyleSheet, useWindowDimensions, View} from 'react-native';
import {useSafeAreaInsets} from 'react-native-safe-area-context';
import {inOrder} from '@/entities/recipes';
import type {RecipeStepDescription} from '@/shared/api';
import {strip} from '@/shared/platform/strip';
import {FloatingButton} from '@/shared/ui/molecules';
import {PageTemplate} from '@/shared/ui/templates';
import {useTheme} from '@/shared/ui/theme';
import {RecipeStepsItem} from './recipe-steps-item';

type RecipeStepsProps = {descriptionList?: RecipeStepDescription[]; onReturn: () => void};

/** One step a slide. */
export const RecipeSteps = ({descriptionList, onReturn}: RecipeStepsProps) => {
  // Slide length, slide offset and current index all come from this width. At a width of 400, a
  // scroll offset of 620 gives 1.55, which rounds to 2, so the third dot lights up.
  const {width} = useWindowDimensions();
  // Counts from zero. Scroll events come often, but React skips the update while the rounded index
  // stays the same.
  const [current, setCurrent] = useState(0);
  // The length is read below without a check, so inOrder has to return an array even when there is
  // no descriptionList.
  const steps = inOrder(descriptionList);
  return (
    <PageTemplate backgroundVariant="additional">
      <FlatList
        horizontal
        pagingEnabled
        {...strip}
        data={steps}
        keyExtractor={(_, index) => String(index)}
        renderItem={({item}) => <RecipeStepsItem item={item} />}
        getItemLayout={(_, index) => ({length: width, offset: width * index, index})}
        onScroll={({nativeEvent}) => setCurrent(Math.round(nativeEvent.contentOffset.x / width))}
      />
      <Dots count={steps.length} current={current} />
      <FloatingButton name="Вернуться к устройству" onPress={onReturn} bottomAndroid={40} bottomIos={130} />
    </PageTemplate>
  );
};

/**
 * With a count of zero no dots are drawn, but the row keeps its padding. The bottom padding grows
 * with the safe area inset.
 */
const Dots = ({count, current}: {count: number; current: number}) => {
  const {colors, content} = useTheme().palette;
  return (
    <View style={[styles.dots, {paddingBottom: 110 + useSafeAreaInsets().bottom}]}>
      {Array.from({length: count}, (_, index) => (
        <View
          // biome-ignore lint/suspicious/noArrayIndexKey: the dots are all alike
          key={index}
          style={[styles.dot, {backgroundColor: index === current ? colors.red.main : content.surface}]}
        />
      ))}
    </View>
  );
};

const styles = StyleSheet.create({
  dots: {flexDirection: 'row', justifyContent: 'center', paddingTop: 8},
  dot: {width: 10, height: 10, borderRadius: 5, margin: 3},
});
