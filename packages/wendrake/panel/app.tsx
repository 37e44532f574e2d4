/*
 * Draws the panel and its handle, which share one animated value, `slideX`. The handle moves it
 * from minus the width towards 0, and the panel's place and opacity follow. `isOpen` turns true
 * when the opening slide has ended, and false as soon as closing begins.
 */
import {useEffect, useState} from 'react';
import {
  Animated,
  Keyboard,
  KeyboardAvoidingView,
  StatusBar,
  StyleSheet,
  useWindowDimensions,
} from 'react-native';
import {Header, IconButton, Page} from '../kit';
import {AppNavigator} from './app-navigator';
import {Control} from './control';
import {slideTo} from './slide';

/** A panel beyond the right edge of the screen, and the handle that pulls it in. */
export const App = () => {
  const {width} = useWindowDimensions();
  /** How far the panel's right edge is from the screen's: 0 is open. */
  const [slideX] = useState(() => new Animated.Value(-width));
  const [isOpen, setOpen] = useState(false);

  // A new width, as after a rotation, makes the old resting place wrong, so the panel returns to
  // closed at once.
  useEffect(() => {
    slideX.setValue(-width);
    setOpen(false);
  }, [slideX, width]);

  const close = () => {
    setOpen(false);
    Keyboard.dismiss();
    slideTo(slideX, -width).start();
  };

  // The shift is `slideX` negated: at -390 the panel stands 390 to the right, at 0 it covers the
  // screen. It is transparent for the first 50 and opaque from 80 on.
  return (
    <>
      {isOpen && <StatusBar translucent animated barStyle="dark-content" />}
      <Control slideX={slideX} sliderStartPosition={-width} onOpen={() => setOpen(true)} />
      <Animated.View
        aria-hidden={!isOpen}
        style={[
          StyleSheet.absoluteFill,
          styles.panel,
          {
            opacity: slideX.interpolate({
              inputRange: [-width, -width + 50, -width + 80],
              outputRange: [0, 0, 1],
              extrapolate: 'clamp',
            }),
            transform: [{translateX: Animated.multiply(slideX, -1)}],
          },
        ]}
      >
        <KeyboardAvoidingView behavior="padding" style={StyleSheet.absoluteFill}>
          <Page>
            <Header title="Wendrake" right={<IconButton icon="close" aria-label="Close" onPress={close} />} />
            <AppNavigator />
          </Page>
        </KeyboardAvoidingView>
      </Animated.View>
    </>
  );
};

const styles = StyleSheet.create({panel: {zIndex: 1000}});
