/*
 * Runs both limiting hooks on fake timers with a wait of 100 ms. `setUp` gives the callback a name
 * from the props, so each recorded call tells which render's callback ran as well as with which
 * value.
 */
import {renderHook} from '@testing-library/react-native';
import {useDebounce, useThrottle} from './rate-limit';

beforeEach(() => jest.useFakeTimers());
afterEach(() => jest.useRealTimers());

const setUp = (useLimit: typeof useThrottle) => {
  const ran = jest.fn();
  const hook = renderHook(({name}: {name: string}) => useLimit((value: number) => ran(name, value), 100), {
    initialProps: {name: 'old'},
  });
  return {...hook, ran, call: (value: number) => hook.result.current(value)};
};

test('a throttled function runs at once, then with the last call of each wait', () => {
  const {call, ran} = setUp(useThrottle);
  [1, 2, 3].forEach(call);
  expect(ran.mock.calls).toEqual([['old', 1]]);
  jest.advanceTimersByTime(100);
  expect(ran.mock.calls).toEqual([
    ['old', 1],
    ['old', 3],
  ]);
  // The run of 3 at 100 ms began a new wait, so 4 is held until 200 ms; at 199 ms there are still
  // two calls.
  call(4);
  jest.advanceTimersByTime(99);
  expect(ran).toHaveBeenCalledTimes(2);
  // Reaches 300 ms: 4 ran at 200 and its own wait has ended with nothing pending, so 5 runs at
  // once.
  jest.advanceTimersByTime(101);
  call(5);
  expect(ran.mock.calls.slice(2)).toEqual([
    ['old', 4],
    ['old', 5],
  ]);
});

test('a debounced function runs once, when the calls have stopped', () => {
  const {call, ran} = setUp(useDebounce);
  call(1);
  jest.advanceTimersByTime(99);
  // Comes at 99 ms and starts the wait again: 2 is due at 199 ms, and 1 is dropped.
  call(2);
  jest.advanceTimersByTime(99);
  expect(ran).not.toHaveBeenCalled();
  jest.advanceTimersByTime(1);
  expect(ran.mock.calls).toEqual([['old', 2]]);
});

test.each([useThrottle, useDebounce])('%p: a pending call runs the newest callback', useLimit => {
  const {call, ran, rerender, result} = setUp(useLimit);
  const limited = result.current;
  [1, 2].forEach(call);
  rerender({name: 'new'});
  jest.advanceTimersByTime(100);
  expect(ran).toHaveBeenLastCalledWith('new', 2);
  expect(result.current).toBe(limited);
});

test.each([useThrottle, useDebounce])('%p: what is pending when the page goes never runs', useLimit => {
  const {call, ran, unmount} = setUp(useLimit);
  [1, 2].forEach(call);
  // The throttle has already run 1 at once; only the pending 2 matters here.
  ran.mockClear();
  unmount();
  jest.runAllTimers();
  expect(ran).not.toHaveBeenCalled();
});

test('with "flush" what is pending when the page goes runs then, and only once', () => {
  const ran = jest.fn();
  const {result, unmount} = renderHook(() => useDebounce(ran, 100, 'flush'));
  result.current(1);
  jest.advanceTimersByTime(100);
  // 1 has run by its timer, so only 2 is pending. Unmounting runs it and clears its timer, which
  // leaves nothing for `runAllTimers`.
  result.current(2);
  unmount();
  jest.runAllTimers();
  expect(ran.mock.calls).toEqual([[1], [2]]);
});
