import {useEffect} from 'react';
import {AccessibilityInfo, type StyleProp, StyleSheet, type ViewStyle} from 'react-native';
import Animated, {interpolate, useAnimatedStyle} from 'react-native-reanimated';
import {useSafeAreaInsets} from 'react-native-safe-area-context';
import type {SnackOptions} from '@/shared/lib/snack';
import {Snack} from '../../molecules';
import {useLife} from './use-life';

type SnackBarItemProps = SnackOptions & {
  style?: StyleProp<ViewStyle>;
  /** Called once, when the snack is done. Another function starts its time anew. */
  onRelease: () => void;
};

/** A snack that slides in at the top of the screen, stays for its time and reports its end. */
export const SnackBarItem = ({
  duration = 3000,
  offset = 0,
  style,
  onRelease,
  onPress,
  closable,
  ...snack
}: SnackBarItemProps) => {
  const {top} = useSafeAreaInsets();
  const {progress, close} = useLife(duration, onRelease);
  // For the phone's screen reader; a browser's tells what comes into the snack bar.
  useEffect(() => AccessibilityInfo.announceForAccessibility(snack.message), [snack.message]);
  const slide = useAnimatedStyle(() => ({
    opacity: interpolate(progress.value, [0, 0.05, 0.4], [0, 0.05, 1], 'clamp'),
    transform: [{translateY: interpolate(progress.value, [0, 1], [offset, top], 'clamp')}],
  }));
  const press = () => {
    onPress?.();
    close();
  };
  // It lies over the header: a snack without anything to press leaves touches to the buttons below, and one that can be
  // closed goes wherever it is touched.
  const takesTouches = onPress || closable || snack.withUpdate;
  return (
    <Animated.View style={[styles.place, {pointerEvents: takesTouches ? 'auto' : 'none'}, style, slide]}>
      <Snack
        message={snack.message}
        type={snack.type}
        withUpdate={snack.withUpdate}
        onAction={snack.onAction}
        withClose={closable}
        onClose={close}
        onPress={onPress || closable ? press : undefined}
      />
    </Animated.View>
  );
};

const styles = StyleSheet.create({place: {position: 'absolute', zIndex: 1, top: 0, left: 0, right: 0}});
