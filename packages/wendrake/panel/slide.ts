/*
 * Builds a timed slide, which moves nothing until the caller starts it.
 */
import {Animated} from 'react-native';

export const slideTo = (value: Animated.Value, toValue: number, duration = 200) =>
  Animated.timing(value, {toValue, duration, useNativeDriver: false});
