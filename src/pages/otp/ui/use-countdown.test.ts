/*
 * Checks on fake timers that the countdown goes down by seconds, ends at 0 and can start afresh.
 */
import {act, renderHook} from '@testing-library/react-native';
import {useCountdown} from './use-countdown';

const pass = (milliseconds: number) => act(() => jest.advanceTimersByTime(milliseconds));

test('new seconds count from the moment they are given, and stop at 0', () => {
  jest.useFakeTimers();
  const {result, rerender} = renderHook(useCountdown, {initialProps: 60});
  expect(result.current).toBe(60);
  pass(1000);
  expect(result.current).toBe(59);
  // Now 61 seconds have passed of 60, and the result is still 0, not -1.
  pass(60_000);
  expect(result.current).toBe(0);
  // The hook starts over only when the number differs, so 0 has to come between two equal waits of
  // 60.
  rerender(0);
  pass(500);
  rerender(60);
  expect(result.current).toBe(60);
  pass(1000);
  expect(result.current).toBe(59);
  jest.useRealTimers();
});
