/*
 * Draws a recipe category as a card that hands its id to `onPress`. Two memoised wrappers work out
 * the sizes, one from the letter scale and one from the window, and `Card` lays out the picture,
 * name and count for both. Because of `memo`, a caller that makes a new `onPress` each time has
 * the card drawn again.
 */
import {memo} from 'react';
import {StyleSheet, useWindowDimensions} from 'react-native';
import {countRecipe} from '@/entities/recipes';
import type {RecipeCategory} from '@/shared/api';
import {useLetterScale} from '@/shared/platform/letters';
import {SteadyLetters, TouchableOpacity, Typography, WholeWords} from '@/shared/ui/atoms';
import {FastImgContainer} from '@/shared/ui/molecules';
import {useTheme} from '@/shared/ui/theme';

/** A category or a cooking tag, and how many recipes it leads to. */
type Props = {item: RecipeCategory; onPress: (id: number) => void};

/** For a row that is swiped sideways. It has room for larger letters. */
export const Item = memo((props: Props) => {
  // At scale 1 the card is 152 wide and 164 high around a picture of 128 by 80. The 24 and the 84
  // do not grow with the letters.
  const scale = useLetterScale();
  return (
    <Card
      {...props}
      width={128 * scale + 24}
      height={84 + 80 * scale}
      pictureWidth={128 * scale}
      pictureHeight={80 * scale}
    />
  );
});

/** Two of them fill the width of the window. */
export const ItemCategoryCooking = memo((props: Props) => {
  // In a window 375 wide a card takes about 171 and its picture 150. Two cards leave about 32 for
  // the gaps.
  const {width} = useWindowDimensions();
  return (
    <SteadyLetters most={1.4}>
      <Card
        {...props}
        width={0.4573 * width}
        height={0.4107 * width}
        pictureWidth={0.4 * width}
        pictureHeight={0.2 * width}
      />
    </SteadyLetters>
  );
});

type CardProps = Props & {width: number; height: number; pictureWidth: number; pictureHeight: number};

const Card = ({item, onPress, width, height, pictureWidth, pictureHeight}: CardProps) => {
  const {background, text} = useTheme().palette;
  // The defaults stand in for undefined only; without a count the card reads as having 0 recipes.
  const {ID, Name, PreviewMediaUrl = '', RecipeCount = 0} = item;
  // Half of what the picture leaves, used on all four sides: (152 - 128) / 2 = 12. `width` must
  // not be less than `pictureWidth`, or this turns negative.
  const padding = (width - pictureWidth) / 2;
  return (
    <TouchableOpacity
      onPress={() => onPress(ID)}
      style={[styles.card, {width, minHeight: height, padding, backgroundColor: background.primary}]}
    >
      <FastImgContainer uri={PreviewMediaUrl} width={pictureWidth} height={pictureHeight} borderRadius={8} />
      <WholeWords texts={[[Name, 'title2']]} taken={useWindowDimensions().width - pictureWidth}>
        <Typography variant="title2" numberOfLines={2} mt="4px">
          {Name}
        </Typography>
        <Typography variant="caption1" color={text.secondary}>
          {countRecipe(RecipeCount)}
        </Typography>
      </WholeWords>
    </TouchableOpacity>
  );
};

const styles = StyleSheet.create({card: {borderRadius: 12, overflow: 'hidden'}});
