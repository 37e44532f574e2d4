/*
 * Lays out one circle for each colour and asks `stateOf` how to mark the circle at each position.
 * The row compares its computed width with the window's to decide whether it may bounce or stretch
 * at its ends. It knows nothing of start or end, so the caller's `stateOf` gives the marks their
 * meaning.
 */
import {ScrollView, StyleSheet, useWindowDimensions} from 'react-native';
import {strip} from '@/shared/platform/strip';
import {Box, Typography} from '../../atoms';
import {ColorCircle} from './color-circle';
import type {ColorState} from './color-state';

type Props = {
  /**
   * Serves both as the visible heading and as the name that a screen reader gives the group.
   */
  caption: string;
  /** All different. */
  colors: readonly string[];
  stateOf: (position: number) => ColorState;
  onPress?: (color: string) => void;
};

/** A heading above a row of colours to choose from. The row scrolls when it is too long. */
export const ColorRow = ({caption, colors, stateOf, onPress}: Props) => {
  const isWide = widthOf(colors.length) > useWindowDimensions().width;
  return (
    <Box py={12}>
      <Typography variant="title2" mx={12} mb={12}>
        {caption}
      </Typography>
      <ScrollView
        horizontal
        role="radiogroup"
        aria-label={caption}
        {...strip}
        bounces={isWide}
        overScrollMode={isWide ? 'auto' : 'never'}
        contentContainerStyle={styles.circles}
      >
        {colors.map((color, position) => (
          <ColorCircle key={color} color={color} state={stateOf(position)} onPress={onPress} />
        ))}
      </ScrollView>
    </Box>
  );
};

const CIRCLE = 24;
const GAP = 6;
const PADDING = 12;

/**
 * Each circle brings a gap except the last, and the padding counts on both sides: 12 circles take
 * 30 * 12 - 6 + 24 = 378. The constants have to agree with the real size of a circle, or `isWide`
 * flips at the wrong count.
 */
const widthOf = (count: number) => (CIRCLE + GAP) * count - GAP + 2 * PADDING;

const styles = StyleSheet.create({
  circles: {flexGrow: 1, justifyContent: 'space-between', gap: GAP, paddingHorizontal: PADDING},
});
