/*
 * Draws a value as a line with a filled part and a thumb, for both the slider and the read-only
 * level. The position comes from the shared value `place`, so the thumb can move without a render,
 * while `value` is what assistive technology is told. During a drag the two differ until the
 * caller passes the new value.
 */
import type {Ref} from 'react';
import {StyleSheet, View, type ViewProps} from 'react-native';
import Animated, {type SharedValue, useAnimatedStyle} from 'react-native-reanimated';
import {resolveStyleProps, type SpacingProps} from '../../style-props';
import {useTheme} from '../../theme';
import {useControlName} from '../control-name';
import type {Scale} from './scale';

export type TrackProps = Scale & {
  value: number;
  isDisabled?: boolean;
  'aria-label'?: string;
  /** What the value is called, where its number says little. */
  'aria-valuetext'?: string;
  /** Of the outer container. */
  sx?: SpacingProps;
};

/**
 * The view props let the slider hang its layout and accessibility handlers on the outer view,
 * whose width its gesture reckons with.
 */
type Props = TrackProps & ViewProps & {place: SharedValue<number>; ref?: Ref<View>};

/** A value on its scale: the line, filled up to the thumb at `place` (0 to 1). */
export const Track = ({place, value, minValue, maxValue, step, isDisabled, sx, ...view}: Props) => {
  const {content, icon, card, button} = useTheme().palette;
  // Set after the spread of `view`, so this name replaces the raw label.
  const name = useControlName(view['aria-label']);
  // At place 0.4 the fill ends 60% from the rail's right edge and the thumb's centre lies 40% from
  // its left, so they meet.
  const filled = useAnimatedStyle(() => ({right: `${100 - place.value * 100}%`}));
  const moved = useAnimatedStyle(() => ({left: `${place.value * 100}%`}));
  return (
    <View
      accessible
      aria-valuemin={minValue}
      aria-valuemax={maxValue}
      aria-valuenow={value}
      {...view}
      aria-label={name}
      {...resolveStyleProps(sx ?? {}, styles.container)}
    >
      <View style={[styles.line, {backgroundColor: card.quarternary}]} />
      <View style={styles.rail}>
        <Animated.View
          style={[
            styles.line,
            {left: -thumbSize / 2, backgroundColor: isDisabled ? icon.disable : content.accent},
            filled,
          ]}
        />
        <Animated.View
          style={[
            styles.thumb,
            {
              borderColor: isDisabled ? button.disablePrimary : button.primary,
              backgroundColor: button.tertiary,
            },
            moved,
          ]}
        />
      </View>
    </View>
  );
};

/**
 * The gesture code takes this off the measured width too. In a track 324 wide the rail is 300, and
 * place 0.4 lies at 12 + 120 = 132. It must be declared above `styles`, which reads it on loading.
 */
export const thumbSize = 24;

const styles = StyleSheet.create({
  container: {height: 40, justifyContent: 'center'},
  line: {position: 'absolute', left: 0, right: 0, height: 6, borderRadius: 3},
  // As long as the way of the thumb's centre.
  rail: {marginHorizontal: thumbSize / 2, height: thumbSize, justifyContent: 'center'},
  thumb: {
    position: 'absolute',
    width: thumbSize,
    height: thumbSize,
    marginLeft: -thumbSize / 2,
    borderRadius: thumbSize / 2,
    borderWidth: 8,
  },
});
