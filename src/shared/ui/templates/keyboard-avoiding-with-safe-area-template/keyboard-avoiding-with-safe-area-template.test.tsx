/*
 * Checks that the frame pads its fields by just as much as the keyboard covers, where window and
 * screen coordinates differ by a status bar.
 */
import {act, fireEvent, render, screen} from '@testing-library/react-native';
import {DeviceEventEmitter, type HostComponent, KeyboardAvoidingView, StyleSheet, View} from 'react-native';
import {lightTheme, ThemeProvider} from '../../theme';
import {KeyboardAvoidingWithSafeAreaTemplate} from './keyboard-avoiding-with-safe-area-template';

const STATUS_BAR = 24;
const HEADER = 56;
const TOP = STATUS_BAR + HEADER;
const HEIGHT = 720;
const KEYBOARD = 500;

test('a page with text fields ends where the keyboard begins, on a phone with a status bar', async () => {
  const native = View.prototype as unknown as InstanceType<HostComponent<object>>;
  // This one counts from the top of the screen and gives 80; `measureInWindow` gives 56, and an
  // offset taken from it would be 24 short.
  jest.mocked(native.measure).mockImplementation(tell => tell(0, 0, 360, HEIGHT, 0, TOP));
  jest.mocked(native.measureInWindow).mockImplementation(tell => tell(0, HEADER, 360, HEIGHT));
  render(
    <ThemeProvider theme={lightTheme}>
      <KeyboardAvoidingWithSafeAreaTemplate />
    </ThemeProvider>,
  );
  const fields = screen.UNSAFE_getByType(KeyboardAvoidingView).findByType(View);
  // No layout happens in the test renderer, so each view is told its size by hand; the frame
  // measures its top in answer.
  for (const view of screen.UNSAFE_getAllByType(View)) {
    fireEvent(view, 'layout', {
      nativeEvent: {layout: {x: 0, y: 0, width: 360, height: HEIGHT}},
      persist() {},
    });
  }
  await act(async () => DeviceEventEmitter.emit('keyboardDidShow', {endCoordinates: {screenY: KEYBOARD}}));
  const {paddingBottom} = StyleSheet.flatten(fields.props.style);
  // The page's lower edge is at 80 + 720 = 800, so a keyboard at 500 calls for a padding of 300.
  expect(TOP + HEIGHT - paddingBottom).toBe(KEYBOARD);
});
