import {type ReactNode, useDeferredValue, useState} from 'react';
import {StyleSheet, View} from 'react-native';
import {Gesture, GestureDetector} from 'react-native-gesture-handler';
import Animated, {
  cancelAnimation,
  useAnimatedStyle,
  useSharedValue,
  withTiming,
} from 'react-native-reanimated';
import {scheduleOnRN} from 'react-native-worklets';
import {drags} from '@/shared/platform/drags';
import {adjustable} from '@/shared/ui/adjustable';

type SlidesProps = {
  count: number;
  width: number;
  height: number;
  'aria-label': string;
  /** What the slide in view is about. */
  'aria-valuetext': string;
  /** The slide in view: 0 stands at the right end, older ones to its left. */
  index: number;
  /** Hears of the slide at which a swipe has come to rest. */
  onChange: (index: number) => void;
  render: (index: number) => ReactNode;
};

/** How many slides there are on each side of the one in view: a second swipe may follow before the first has come to rest. */
const NEAR = 2;

/** Follows the finger without the app's logic, which works only while nothing moves. */
export const Slides = ({count, width, height, index, onChange, render, ...names}: SlidesProps) => {
  const position = useSharedValue(index);
  const start = useSharedValue(index);
  /** Where the last turn leads, also when the next begins before its end. */
  const goal = useSharedValue(index);
  const {releaseSpeed} = drags;
  const [drawnAround, drawAround] = useState(index);

  const within = (slide: number) => {
    'worklet';
    return Math.min(Math.max(slide, 0), count - 1);
  };
  const rest = (slide: number) => {
    drawAround(slide);
    onChange(slide);
  };
  const turnTo = (slide: number) => {
    'worklet';
    goal.value = slide;
    if (Math.abs(slide - drawnAround) >= NEAR) scheduleOnRN(drawAround, slide);
    position.value = withTiming(slide, {duration: 250}, isDone => {
      if (isDone) scheduleOnRN(rest, slide);
    });
  };
  const swipe = Gesture.Pan()
    .activeOffsetX([-10, 10])
    .failOffsetY([-10, 10])
    .onStart(() => {
      cancelAnimation(position);
      start.value = position.value;
    })
    .onUpdate(({translationX}) => {
      position.value = within(start.value + translationX / width);
    })
    .onEnd(({velocityX}, isReleased) => {
      if (!isReleased) return turnTo(goal.value);
      const thrown = Math.round(position.value + (releaseSpeed(velocityX) * 0.15) / width);
      turnTo(within(Math.min(Math.max(thrown, goal.value - 1), goal.value + 1)));
    });
  const moved = useAnimatedStyle(() => ({transform: [{translateX: position.value * width}]}));
  // The one in view comes first: nobody swipes before they have seen it.
  const reach = useDeferredValue(NEAR, 0);
  const near = Array.from({length: 2 * reach + 1}, (_, at) => drawnAround - reach + at);
  return (
    <GestureDetector gesture={swipe} touchAction="pan-y">
      <View
        ref={drags.keepFromPage}
        {...names}
        role="slider"
        aria-valuemin={1 - count}
        aria-valuemax={0}
        aria-valuenow={-index}
        {...adjustable(direction => turnTo(within(index - direction)))}
        style={{width, height, overflow: 'hidden'}}
      >
        <Animated.View style={[styles.strip, ownLayer, moved]}>
          {near.map(
            slide =>
              slide === within(slide) && (
                <View
                  key={slide}
                  aria-hidden={slide !== index}
                  style={[styles.slide, {width, left: -slide * width}]}
                >
                  {render(slide)}
                </View>
              ),
          )}
        </Animated.View>
      </View>
    </GestureDetector>
  );
};

const styles = StyleSheet.create({
  strip: {flex: 1},
  slide: {position: 'absolute', top: 0},
});

// A browser would draw the charts anew for every frame.
const ownLayer = {willChange: 'transform'} as object;
