/*
 * Checks when Slider calls `onChange`, driving it by the accessibility actions that a screen
 * reader sends. Shared values are replaced by ones that take a write only in a microtask, so code
 * that reads back what it has just written fails here as it would on a phone.
 */
import {fireEvent, render, screen} from '@testing-library/react-native';
import {useState as mockUseState} from 'react';
import {Slider} from './slider';

/** On a phone another thread keeps the shared values: nobody reads at once what he has written. */
jest.mock('react-native-reanimated', () => {
  const reanimated = jest.requireActual('react-native-reanimated');
  const useSharedValue = (initial: unknown) => {
    const shared = reanimated.useSharedValue(initial);
    // State keeps one wrapper for all renders. A new one each time would run again the effects
    // that depend on it. The `mock` prefix lets Jest's hoisted factory use the import.
    const [late] = mockUseState(() => ({
      get value() {
        return shared.value;
      },
      set value(value) {
        queueMicrotask(() => shared.set(value));
      },
    }));
    return late;
  };
  return {...reanimated, __esModule: true, useSharedValue};
});

const onChange = jest.fn();
const slider = (value: number, isDisabled = false) => (
  <Slider value={value} minValue={0} maxValue={100} step={5} isDisabled={isDisabled} onChange={onChange} />
);
const step = (actionName: 'increment' | 'decrement') =>
  fireEvent(screen.getByRole('slider'), 'accessibilityAction', {nativeEvent: {actionName}});

// The tests share one `onChange` and compare its whole list of calls.
beforeEach(() => onChange.mockClear());

// The second step is cut off at 100 and is not news. The caller then goes to 100 and back to 95,
// which makes the slider forget its report, so 100 counts again.
test('a value is reported once, and again when the slider has moved on by itself', async () => {
  render(slider(95));
  step('increment');
  await Promise.resolve();
  step('increment');
  await Promise.resolve();
  expect(onChange.mock.calls).toEqual([[100]]);

  screen.rerender(slider(100));
  screen.rerender(slider(95));
  step('increment');
  await Promise.resolve();
  expect(onChange.mock.calls).toEqual([[100], [100]]);
});

// The caller stays at 95. After 5000 ms of waiting and a short way back the thumb is home and the
// report is forgotten; 6000 ms covers both.
test('a value that the caller did not take can be chosen again', () => {
  jest.useFakeTimers();
  render(slider(95));
  step('increment');
  jest.advanceTimersByTime(6000);
  step('increment');
  jest.advanceTimersByTime(100);
  expect(onChange.mock.calls).toEqual([[100], [100]]);
  jest.useRealTimers();
});

test('a slider that is off reports nothing', async () => {
  render(slider(50, true));
  step('increment');
  await Promise.resolve();
  expect(onChange).not.toHaveBeenCalled();
});
