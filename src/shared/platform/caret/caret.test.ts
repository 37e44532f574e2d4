/*
 * Checks where the caret lands when the app rewrites what was typed: first the reckoning by
 * itself, then the phone's hook around it. The reckoning counts the signs behind the caret,
 * leaving out spaces, dashes and brackets, and looks for the place with as many behind it.
 */
import {act, renderHook} from '@testing-library/react-native';
import {useSteadyCaret} from '.';
import {caretIn} from './caret-in';

/** The bar is the caret. */
test.each([
  ['a digit typed within', '(900) 1237|-45-6', '(900) 123-7|4-56'],
  ['one that fills a group', '(900) 123|4-56-7', '(900) 123|-45-67'],
  ['one at the end', '(900) 1234|', '(900) 123-4|'],
  ['one too many', '(900) 1923|-45-67', '(900) 123|-45-67'],
  ['a digit taken away', '(900) |23-45-67', '(900|) 234-56-7'],
  ['a dash taken away', '(900) 123|45-67', '(900) 123|-45-67'],
  ['a decimal point typed as a comma', '1,|25', '1.|25'],
  ['more pasted than is kept', '|12345', '1234|'],
])('after %s the caret is at the same digit', (_, typed, shown) => {
  // What follows the bar is all that the reckoning gets of the typed text. Of '|12345' five signs
  // follow, but '1234' has no such place, so the caret goes to its end.
  const [, rest = ''] = typed.split('|');
  expect(caretIn(shown.replace('|', ''), rest)).toBe(shown.indexOf('|'));
});

test('Delete gets across what stands between the digits', () => {
  // Four signs follow both at 9, before the dash, and at 10, behind it; Delete takes the later.
  expect(caretIn('(900) 123-45-67', '45-67', true)).toBe('(900) 123-'.length);
  expect(caretIn('(900) 123-45-67', ' 123-45-67', true)).toBe('(900) '.length);
});

test('the phone hears where the caret belongs once it has the text', () => {
  const setSelection = jest.fn();
  const {result, rerender} = renderHook(useSteadyCaret, {initialProps: '(900) 124-56-7'});
  const type = (text: string, end: number, shown: string) =>
    act(() => {
      // As much of the event as the hook reads. Change and new value come in one `act`, so that
      // the effect sees them together.
      const change = {currentTarget: {setSelection}, nativeEvent: {text, selection: {start: end, end}}};
      result.current(change as unknown as Parameters<typeof result.current>[0]);
      rerender(shown);
    });
  // Behind place 7 stand the four signs of '4-56-7', and in the new text '45-67' follows the same
  // place.
  type('(900) 14-56-7', 7, '(900) 145-67');
  expect(setSelection.mock.calls).toEqual([[7, 7]]);
  // Shown just as typed, so the caret is left alone.
  type('(900) 145-6', 11, '(900) 145-6');
  expect(setSelection).toHaveBeenCalledTimes(1);
});
