/*
 * Checks that the icon's size follows the window's width after the page is already drawn.
 */
import {act, render, screen} from '@testing-library/react-native';
import {Dimensions} from 'react-native';
import {SafeAreaProvider} from 'react-native-safe-area-context';
import {ActionPageTemplate} from './action-page-template';

const resize = (width: number) =>
  act(() => Dimensions.set({window: {width, height: 800, scale: 1, fontScale: 1}}));

test('the picture keeps its share of a window that changes', () => {
  resize(380);
  render(<ActionPageTemplate iconName="IconCheck" />, {wrapper: SafeAreaProvider});
  // A function, so that each call reads the tree anew: 380 * 138 / 380 is 138, and 760 doubles it.
  const sizeNow = () => screen.UNSAFE_getByProps({name: 'IconCheck'}).props.size;
  expect(sizeNow()).toBe(138);
  resize(760);
  expect(sizeNow()).toBe(276);
});
