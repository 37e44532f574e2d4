/*
 * Draws the handle, turns a drag on it into the opening of the panel, and keeps it clear of the
 * keyboard. A drag moves three values: the panel's `slideX`, the handle's height and its small
 * shift to the side. On release the shift goes back, and the panel slides open or back to rest.
 */
import {useEffect, useMemo, useState} from 'react';
import {
  Animated,
  Keyboard,
  PanResponder,
  type PanResponderGestureState,
  Platform,
  StyleSheet,
  View,
} from 'react-native';
import {slideTo} from './slide';

/** A drag further to the left than this opens the panel. */
const OPENING = 50;
/** The handle's place above the bottom of the screen, or above the keyboard. */
const REST = 50;

type Props = {
  slideX: Animated.Value;
  /** Where the panel rests while it is closed. */
  sliderStartPosition: number;
  onOpen: () => void;
};

/** The grip at the right edge of the screen. It shows only while the panel is closed. */
export const Control = ({slideX, sliderStartPosition, onOpen}: Props) => {
  const [drag] = useState(() => new Animated.Value(0));
  const bottom = useHandleHeight();

  const responder = useMemo(() => {
    const release = (_: unknown, {dx}: PanResponderGestureState) => {
      // Folds the offset back into the value, so that the keyboard listeners can set the height as
      // a plain number again.
      bottom.flattenOffset();
      slideTo(drag, 0, 100).start();
      // `finished` is false if the slide was interrupted, for instance by a new drag; the panel is
      // then not reported as open.
      if (dx < -OPENING) slideTo(slideX, 0).start(({finished}) => finished && onOpen());
      else slideTo(slideX, sliderStartPosition).start();
    };
    return PanResponder.create({
      onStartShouldSetPanResponder: () => true,
      onPanResponderTerminationRequest: () => false,
      // Moves the present height into the offset and leaves the value at 0, so `-dy` adds to it:
      // from 50, a drag up by 30 gives 80.
      onPanResponderGrant: () => bottom.extractOffset(),
      onPanResponderMove: (_, {dx, dy}) => {
        // Up to 50 the panel rests; at a dx of -60 and a width of 390 it stands at -330.
        slideX.setValue(dx < -OPENING ? sliderStartPosition - dx : sliderStartPosition);
        bottom.setValue(-dy);
        drag.setValue(dx);
      },
      onPanResponderRelease: release,
      onPanResponderTerminate: release,
    });
  }, [slideX, sliderStartPosition, onOpen, drag, bottom]);

  // The handle moves half as far as the finger, at most 25, and fades out within the panel's first
  // step of 1.
  return (
    <Animated.View
      {...responder.panHandlers}
      aria-label="Wendrake"
      style={[
        styles.handle,
        {
          bottom,
          opacity: slideX.interpolate({
            inputRange: [sliderStartPosition, sliderStartPosition + 1],
            outputRange: [1, 0],
            extrapolate: 'clamp',
          }),
          transform: [
            {
              translateX: drag.interpolate({
                inputRange: [-OPENING, 0],
                outputRange: [-25, 0],
                extrapolate: 'clamp',
              }),
            },
          ],
        },
      ]}
    >
      <View style={styles.grip} />
    </Animated.View>
  );
};

const useHandleHeight = () => {
  const [bottom] = useState(() => new Animated.Value(REST));
  // Apart from Android, a keyboard 300 high lifts the handle to 350.
  useEffect(() => {
    const following = [
      Keyboard.addListener('keyboardDidShow', ({endCoordinates}) =>
        bottom.setValue(Platform.OS === 'android' ? REST : endCoordinates.height + REST),
      ),
      Keyboard.addListener('keyboardDidHide', () => bottom.setValue(REST)),
    ];
    return () => {
      for (const listener of following) listener.remove();
    };
  }, [bottom]);
  return bottom;
};

/**
 * The handle's zIndex is one below the panel's 1000, so the open panel covers it.
 */
const styles = StyleSheet.create({
  handle: {
    position: 'absolute',
    right: 0,
    width: 20,
    height: 50,
    justifyContent: 'center',
    alignItems: 'flex-end',
    paddingRight: 5,
    zIndex: 999,
  },
  grip: {
    width: 5,
    height: 40,
    borderRadius: 2.5,
    backgroundColor: '#8e8e93',
    boxShadow: '0 0 3px rgba(255, 255, 255, 0.8)',
  },
});
