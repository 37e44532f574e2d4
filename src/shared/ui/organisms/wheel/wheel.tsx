import {Children} from 'react';
import {StyleSheet, useWindowDimensions, View} from 'react-native';
import {GestureDetector} from 'react-native-gesture-handler';
import Animated, {interpolate, type SharedValue, useAnimatedStyle} from 'react-native-reanimated';
import {drags} from '@/shared/platform/drags';
import {Typography} from '../../atoms';
import {useTheme} from '../../theme';
import {rowHeight, useTurning} from './use-turning';

type WheelProps = {
  'aria-label': string;
  options: readonly string[];
  /** The option in the middle. The wheel comes back to it when a turn changes nothing. */
  index: number;
  /** Hears of the option at which a turn has come to rest. */
  onChange: (index: number) => void;
};

export const Wheel = ({'aria-label': name, options, index, onChange}: WheelProps) => {
  const {secondary} = useTheme().palette.layer;
  const {position, gesture, handlers} = useTurning(options.length, index, onChange);
  const above = rowHeight * useRowsAround();
  const turned = useAnimatedStyle(() => ({transform: [{translateY: -position.value * rowHeight}]}));
  return (
    <GestureDetector gesture={gesture}>
      <View
        ref={drags.keepFromPage}
        role="slider"
        aria-label={name}
        aria-valuenow={index}
        aria-valuemin={0}
        aria-valuemax={options.length - 1}
        aria-valuetext={options[index]}
        style={{height: 2 * above + rowHeight, paddingTop: above, overflow: 'hidden'}}
        {...handlers}
      >
        <View style={[styles.middle, {top: above, backgroundColor: secondary}]} />
        <Animated.View style={turned}>
          {Children.map(options, (option, row) => (
            <Row row={row} position={position}>
              {option}
            </Row>
          ))}
        </Animated.View>
      </View>
    </GestureDetector>
  );
};

type RowProps = {row: number; position: SharedValue<number>; children: string};

const Row = ({row, position, children}: RowProps) => {
  const fading = useAnimatedStyle(() => ({
    opacity: interpolate(Math.abs(row - position.value), [0, 2.5], [1, 0.1], 'clamp'),
  }));
  return (
    <Animated.View style={[styles.row, fading]}>
      <Typography variant="text1" numberOfLines={1}>
        {children}
      </Typography>
    </Animated.View>
  );
};

/** On either side of the middle. In a low window the page needs room beside the wheel, to be scrolled by. */
const useRowsAround = () => (useWindowDimensions().height < 480 ? 1 : 2);

const styles = StyleSheet.create({
  middle: {position: 'absolute', left: 0, right: 0, height: rowHeight},
  row: {height: rowHeight, alignItems: 'center', justifyContent: 'center'},
});
