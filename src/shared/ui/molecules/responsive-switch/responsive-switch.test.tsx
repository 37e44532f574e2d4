/*
 * Takes one switch through a change that comes to nothing: `value` stays true throughout.
 */
import {fireEvent, render, screen} from '@testing-library/react-native';
import {ResponsiveSwitch, type ResponsiveSwitchProps} from './responsive-switch';

/**
 * Renders over the same switch, so the position wanted in one step is still known in the next.
 */
const show = (props: ResponsiveSwitchProps) => screen.rerender(<ResponsiveSwitch {...props} />);
const expectSwitch = (state: {checked: boolean; disabled: boolean}) =>
  expect(screen.getByRole('switch', state)).toBeTruthy();

test('the switch shows the wanted position only while the change is under way', () => {
  const onValueChange = jest.fn();
  render(<ResponsiveSwitch value onValueChange={onValueChange} />);

  fireEvent(screen.getByRole('switch'), 'valueChange', false);
  expect(onValueChange).toHaveBeenCalledWith(false);
  expectSwitch({checked: true, disabled: false});

  show({value: true, loading: true, onValueChange});
  expectSwitch({checked: false, disabled: true});

  // The change has ended without a new `value`, so the switch goes back to it.
  show({value: true, onValueChange});
  expectSwitch({checked: true, disabled: false});
});
