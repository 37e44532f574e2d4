/*
 * Lays the whole numbers from min to max, both included, in a horizontal row of round buttons and
 * hands a pressed one to onChoose. The choice lives with the caller: the row marks whichever
 * number comes in as chosen. The opening offset is worked out once and scrolled to when the
 * content reports its size.
 */
import {useRef, useState} from 'react';
import {ScrollView, StyleSheet, useWindowDimensions} from 'react-native';
import {strip} from '@/shared/platform/strip';
import {TouchableOpacity, Typography} from '@/shared/ui/atoms';
import {useTheme} from '@/shared/ui/theme';

type Props = {min: number; max: number; chosen: number; onChoose: (count: number) => void};

const SIZE = 60;
const GAP = 12;
/**
 * Half of GAP stands on either side of a number, so two neighbours are 72 apart from start to
 * start.
 */
const STEP = SIZE + GAP;

/** A row of numbers, which starts with the chosen one near its middle. */
export const PortionStrip = ({min, max, chosen, onChoose}: Props) => {
  const row = useRef<ScrollView>(null);
  const {width} = useWindowDimensions();
  // How many steps stay visible before the chosen number. A width of 390 gives 342 / 72 = 4.75,
  // half of it plus one is 3.375, and half of that is 1.69.
  const beforeMiddle = ((width - 48) / STEP / 2 + 1) / 2;
  // Kept from the first render, so a later choice doesn't pull the row from under the finger. With
  // 4 chosen at a width of 390 it is 72 * (3 - 1.69), about 94; for the first numbers it would
  // fall below zero and is held at 0.
  const [start] = useState(() => Math.max(0, STEP * (chosen - 1 - beforeMiddle)));
  const {colors, text} = useTheme().palette;
  return (
    <ScrollView
      ref={row}
      horizontal
      style={styles.strip}
      role="radiogroup"
      aria-label="Порции"
      {...strip}
      onContentSizeChange={() => row.current?.scrollTo({x: start, animated: true})}
    >
      {Array.from({length: max - min + 1}, (_, place) => min + place).map(count => (
        <TouchableOpacity
          key={count}
          role="radio"
          aria-checked={count === chosen}
          onPress={() => onChoose(count)}
          style={[styles.number, {borderColor: count === chosen ? colors.red.main : 'transparent'}]}
        >
          <Typography variant="h1" color={count === chosen ? text.primary : text.disable}>
            {count}
          </Typography>
        </TouchableOpacity>
      ))}
    </ScrollView>
  );
};

/**
 * The border is 2 wide on chosen and other numbers alike and differs in colour alone, so a choice
 * shifts nothing.
 */
const styles = StyleSheet.create({
  strip: {flex: 1},
  number: {
    width: SIZE,
    height: SIZE,
    marginHorizontal: GAP / 2,
    borderRadius: SIZE / 2,
    borderWidth: 2,
    alignItems: 'center',
    justifyContent: 'center',
  },
});
