/*
 * Runs the same checks on both checkboxes, since they share one contract: the order of the
 * callbacks and silence while disabled.
 */
import {fireEvent, render, screen} from '@testing-library/react-native';
import {Checkbox, CheckboxAll} from './checkbox';

test.each([Checkbox, CheckboxAll])('a press tells the old value, then the new one; none while off', Box => {
  const heard: unknown[] = [];
  const listeners = {
    onPress: (value: boolean) => heard.push(['press', value]),
    onChange: (value: boolean) => heard.push(['change', value]),
  };
  render(<Box {...listeners} aria-label="Согласие" />);
  fireEvent.press(screen.getByRole('checkbox', {name: 'Согласие', checked: false}));
  expect(heard).toEqual([
    ['press', false],
    ['change', true],
  ]);

  // `heard` still holds the two entries of the first press, so a length of two proves that this
  // press added none.
  screen.rerender(<Box {...listeners} value isDisabled />);
  fireEvent.press(screen.getByRole('checkbox', {checked: true, disabled: true}));
  expect(heard).toHaveLength(2);
});
