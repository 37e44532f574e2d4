import {useEffect} from 'react';
import type {LayoutChangeEvent} from 'react-native';
import {Gesture} from 'react-native-gesture-handler';
import {useSharedValue, withDelay, withTiming} from 'react-native-reanimated';
import {scheduleOnRN} from 'react-native-worklets';
import {adjustable} from '../../adjustable';
import {placeOf, type Scale, valueAt} from './scale';
import {thumbSize} from './track';

type Options = Scale & {
  value: number;
  isDisabled: boolean;
  onRelease: (value: number) => void;
  /** The caller has not taken the value, and the thumb is back at the old one. */
  onReturn: () => void;
};

/** How long a chosen value stays on show while the caller still gives the old one. */
const patience = 5000;

/** The thumb's place from 0 to 1, and what moves it: the caller's value, the finger, keys and a screen reader. */
export function useThumb({value, isDisabled, onRelease, onReturn, ...scale}: Options) {
  const given = placeOf(value, scale);
  const place = useSharedValue(given);
  const isHeld = useSharedValue(false);
  const width = useSharedValue(0);

  useEffect(() => {
    if (!isHeld.value) place.value = given;
  }, [given, isHeld, place]);

  const follow = ({x}: {x: number}) => {
    'worklet';
    const way = width.value - thumbSize;
    const touched = Math.min(Math.max((x - thumbSize / 2) / way, 0), 1);
    place.value = placeOf(valueAt(touched, scale), scale);
  };
  const letGo = (chosen: number) => {
    'worklet';
    isHeld.value = false;
    place.value = withDelay(
      patience,
      withTiming(given, {}, isDone => {
        if (isDone) scheduleOnRN(onReturn);
      }),
    );
    scheduleOnRN(onRelease, chosen);
  };
  const release = () => {
    'worklet';
    letGo(valueAt(place.value, scale));
  };
  const stepBy = (steps: number) => {
    if (isDisabled) return;
    const step = scale.step || (scale.maxValue - scale.minValue) / 100;
    const next = placeOf(valueAt(place.value, scale) + steps * step, scale);
    place.value = next;
    letGo(valueAt(next, scale)); // the phone moves the place only later
  };

  const drag = Gesture.Pan()
    .enabled(!isDisabled)
    .activeOffsetX([-10, 10])
    .failOffsetY([-10, 10])
    .onStart(() => {
      isHeld.value = true;
    })
    .onUpdate(follow)
    .onEnd((_, isDone) => {
      if (isDone) release(); // else the page has taken the finger
    })
    .onFinalize((_, isDone) => {
      if (isHeld.value && !isDone) place.value = given;
      isHeld.value = false;
    });
  const tap = Gesture.Tap()
    .enabled(!isDisabled)
    .onEnd(touch => {
      follow(touch);
      release();
    });

  return {
    place,
    gesture: Gesture.Race(drag, tap),
    handlers: {
      onLayout: ({nativeEvent}: LayoutChangeEvent) => {
        width.value = nativeEvent.layout.width;
      },
      ...adjustable(stepBy),
    },
  };
}
