/*
 * Draws a row of the recipe list, a picture beside two chips and a name, and works out the height
 * that rows share. The row takes its height from the same hook that the list uses for its offsets,
 * so the list can place rows it has not drawn. The height grows with the letter scale once two
 * lines of the name need more room than the picture.
 */
import {memo} from 'react';
import {StyleSheet, View} from 'react-native';
import type {RecipeSummary} from '@/shared/api';
import {useLetterScale} from '@/shared/platform/letters';
import {SteadyLetters, TouchableOpacity, Typography, WholeWords} from '@/shared/ui/atoms';
import {FastImgContainer} from '@/shared/ui/molecules';
import {useTheme} from '@/shared/ui/theme';

type Props = {item: RecipeSummary; onPressRecipeItem: (id: number) => void};

/**
 * The row takes this off its height and gives it back as the margin below, so the distance from
 * row to row equals useRecipeRowHeight. At a letter scale of 1 that is 24 + max(80, 72) = 104, a
 * box of 96 and a gap of 8. At 1.5 it is 24 + 92 = 116.
 */
const GAP = 8;

/** The picture, and the spaces of the page and the row. */
const BESIDES_NAME = 132;

/** Of every row, with the space below it: the name has two lines, under chips that keep their height. */
export const useRecipeRowHeight = () => 24 + Math.max(80, 32 + 40 * useLetterScale());

/**
 * Found by the full text. An unknown or missing complexity gives undefined, and its chip is still
 * drawn, without text.
 */
const shortComplexities = new Map([
  ['Простой рецепт', 'Простой'],
  ['Рецепт средней сложности', 'Средний'],
  ['Сложный рецепт', 'Сложный'],
]);

/**
 * A row is spared a redraw only while item and onPressRecipeItem stay the same references, so the
 * handler should not be made anew on each render.
 */
export const ItemRecipe = memo(({item, onPressRecipeItem}: Props) => {
  const {id, Name, Complexity = '', CookingTimeminute = 0, PreviewMediaUrl} = item;
  return (
    <TouchableOpacity
      onPress={() => onPressRecipeItem(id)}
      style={[
        styles.row,
        {height: useRecipeRowHeight() - GAP, backgroundColor: useTheme().palette.background.primary},
      ]}
    >
      <FastImgContainer uri={PreviewMediaUrl} width={80} height={80} borderRadius={8} />
      <View style={styles.texts}>
        <SteadyLetters>
          <View style={styles.chips}>
            <Chip text={shortComplexities.get(Complexity)} />
            <Chip text={`${CookingTimeminute} мин`} />
          </View>
        </SteadyLetters>
        <WholeWords texts={[[Name, 'title2']]} taken={BESIDES_NAME}>
          <Typography variant="title2" numberOfLines={2}>
            {Name}
          </Typography>
        </WholeWords>
      </View>
    </TouchableOpacity>
  );
});

const Chip = ({text}: {text?: string}) => (
  <View style={[styles.chip, {backgroundColor: useTheme().palette.background.additional}]}>
    <Typography variant="label">{text}</Typography>
  </View>
);

/**
 * These sizes are counted in useRecipeRowHeight: padding 8 twice and GAP make its 24, a chip of 24
 * and the gap of 8 under it make its 32. Change them together.
 */
const styles = StyleSheet.create({
  row: {
    marginBottom: GAP,
    padding: 8,
    borderRadius: 12,
    flexDirection: 'row',
    gap: 12,
  },
  texts: {flex: 1, gap: 8},
  chips: {flexDirection: 'row', gap: 4},
  chip: {height: 24, borderRadius: 12, paddingHorizontal: 12, justifyContent: 'center'},
});
