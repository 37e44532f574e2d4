/*
 * Checks that startPatience counts only unbroken time in front, and gives up once.
 */
import {createFakeForeground} from './fake-foreground';
import {startPatience} from './while-in-front';

beforeEach(() => void jest.useFakeTimers());
afterEach(() => void jest.useRealTimers());

test('patience is not lost while the app is away, nor after a glance at another', () => {
  const show = createFakeForeground();
  const giveUp = jest.fn();
  startPatience(giveUp, 60_000);
  jest.advanceTimersByTime(59_000);
  show(false);
  jest.advanceTimersByTime(3_600_000);
  show(true);
  // 118 seconds in front altogether, but only 59 since the return.
  jest.advanceTimersByTime(59_000);
  expect(giveUp).not.toHaveBeenCalled();
  // The full minute is reached here. The wait has then ended for good, so coming back starts no
  // other.
  jest.advanceTimersByTime(1000);
  show(false);
  show(true);
  jest.advanceTimersByTime(60_000);
  expect(giveUp).toHaveBeenCalledTimes(1);
});
