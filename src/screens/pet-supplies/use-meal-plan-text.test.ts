/*
 * Checks when `useMealPlanText` sends a change and when it takes over a report. `setUp` renders
 * the hook with 'ABC' and a mocked `send`, and gives helpers for the user's changes, the feeder's
 * reports and the passing of time.
 */
import {act, renderHook} from '@testing-library/react-native';
import {useMealPlanText} from './use-meal-plan-text';

const setUp = () => {
  const send = jest.fn();
  const hook = renderHook(({reported}: {reported: string}) => useMealPlanText(reported, send), {
    initialProps: {reported: 'ABC'},
  });
  const {result, rerender} = hook;
  return {
    ...hook,
    // `send` gets one text per call, so the flattened calls are the texts in the order of sending.
    sent: () => send.mock.calls.flat(),
    report: (reported: string) => rerender({reported}),
    changeInTurn: (text: string) => act(() => result.current.changeInTurn(text)),
    changeNow: (text: string) => act(() => result.current.changeNow(text)),
    // As long as the hook's own pause, so a waiting change goes out in one step.
    pass: () => act(() => jest.advanceTimersByTime(1000)),
  };
};

beforeEach(() => jest.useFakeTimers());
afterEach(() => jest.useRealTimers());

test('of quick changes the first and the newest are sent, and what the feeder says meanwhile undoes none', () => {
  const {result, sent, report, changeInTurn, pass} = setUp();
  // 'aBC' goes out at once; 'abC' waits and is replaced by 'abc'.
  ['aBC', 'abC', 'abc'].forEach(changeInTurn);
  report('aBC');
  expect(result.current.text).toBe('abc');
  pass();
  expect(sent()).toEqual(['aBC', 'abc']);
  // Nothing is unsent any more, so reports count again.
  report('abc');
  report('x');
  expect(result.current.text).toBe('x');
});

test('a plan that is deleted while a change waits does not come back', () => {
  const {sent, changeInTurn, changeNow, pass} = setUp();
  ['aBC', 'abC'].forEach(changeInTurn);
  // 'ab' takes the place of the waiting 'abC' and leaves at once, so the end of the pause finds
  // nothing to send.
  changeNow('ab');
  pass();
  expect(sent()).toEqual(['aBC', 'ab']);
});

test('a change that waits when the page closes is sent all the same', () => {
  const {sent, changeInTurn, unmount, pass} = setUp();
  ['aBC', 'abC'].forEach(changeInTurn);
  // The cleanup sends the waiting text, and the pause after it shows that it is not sent twice.
  unmount();
  pass();
  expect(sent()).toEqual(['aBC', 'abC']);
});
