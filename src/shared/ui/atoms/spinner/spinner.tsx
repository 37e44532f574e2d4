/*
 * Turns the spinner picture without end and announces it as a progress bar. The turning box gets
 * its size from the same function as the picture, so the rotation is about the picture's centre;
 * the caller's `style` goes to the outer box, which stands still.
 */
import {type StyleProp, StyleSheet, View, type ViewStyle} from 'react-native';
import Animated from 'react-native-reanimated';
import {SpinnerImage, type SpinnerImageProps, square} from './spinner-image';

export type SpinnerProps = SpinnerImageProps & {style?: StyleProp<ViewStyle>};

export const Spinner = ({style, size, variant}: SpinnerProps) => (
  <View role="progressbar" aria-label="Загрузка" style={[styles.container, style]}>
    <Animated.View style={[square(size), turning]}>
      <SpinnerImage variant={variant} size={size} />
    </Animated.View>
  </View>
);

const styles = StyleSheet.create({container: {alignItems: 'center', justifyContent: 'center'}});

/**
 * 0 and 360 degrees look the same and the speed is even, so the loop shows no seam.
 */
const turning = {
  animationName: {from: {transform: [{rotate: '0deg'}]}, to: {transform: [{rotate: '360deg'}]}},
  animationDuration: '1200ms',
  animationTimingFunction: 'linear',
  animationIterationCount: 'infinite',
} as const;
