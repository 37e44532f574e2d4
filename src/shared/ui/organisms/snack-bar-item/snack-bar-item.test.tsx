/*
 * Checks when and how often a snack calls `onRelease`: by itself, after closing, after a press and
 * after unmounting. Fake timers drive the animations, so each test moves the clock by hand and
 * looks just before and just after the expected end.
 */
import {act, fireEvent, render, screen} from '@testing-library/react-native';
import {SnackBarItem} from './snack-bar-item';

beforeEach(() => jest.useFakeTimers());
afterEach(() => jest.useRealTimers());

/**
 * Wrapped in `act` so that state updates set off by the timers are applied before the next
 * expectation.
 */
const pass = (time: number) => act(() => jest.advanceTimersByTime(time));

/** Animations move by frames: an end may come a few of them late. */
const FRAMES = 100;

// The end is 200 ms of sliding in plus the stay of duration - 400, at least 0: 200 + 2600 = 2800
// for the default 3000, and 200 + 0 for 300.
test.each([
  ['the usual time', undefined, 2800],
  ['a time of its own', 5000, 4800],
  ['hardly any time', 300, 200],
])('a snack with %s is released when it is over', (_, duration, end) => {
  const onRelease = jest.fn();
  render(<SnackBarItem message="Сохранено" duration={duration} onRelease={onRelease} />);
  pass(end - 20);
  expect(onRelease).not.toHaveBeenCalled();
  pass(20 + FRAMES);
  expect(onRelease).toHaveBeenCalledTimes(1);
});

test('a snack that is closed while it comes is released once, after it has gone', () => {
  const onRelease = jest.fn();
  render(<SnackBarItem message="Сохранено" closable onRelease={onRelease} />);
  pass(100);
  fireEvent.press(screen.getByLabelText('close-button'));
  // Sliding out takes 200 ms from the press, so 180 ms later the snack is still on its way.
  pass(180);
  expect(onRelease).not.toHaveBeenCalled();
  pass(5000);
  expect(onRelease).toHaveBeenCalledTimes(1);
});

test('a press runs what the snack offers and takes it away; without an offer it stays', () => {
  const onPress = jest.fn();
  const onRelease = jest.fn();
  const {rerender} = render(<SnackBarItem message="Сохранено" onRelease={onRelease} />);
  fireEvent.press(screen.getByText('Сохранено'));
  pass(1000);
  expect(onRelease).not.toHaveBeenCalled();
  // The same `onRelease` is passed again, since another function would restart the snack's time.
  rerender(<SnackBarItem message="Сохранено" onPress={onPress} onRelease={onRelease} />);
  fireEvent.press(screen.getByText('Сохранено'));
  pass(200 + FRAMES);
  expect(onPress).toHaveBeenCalledTimes(1);
  expect(onRelease).toHaveBeenCalledTimes(1);
});

test('a snack that is taken away releases nothing', () => {
  const onRelease = jest.fn();
  render(<SnackBarItem message="Сохранено" onRelease={onRelease} />).unmount();
  pass(5000);
  expect(onRelease).not.toHaveBeenCalled();
});
