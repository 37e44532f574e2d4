/*
 * Checks that the page in status ON, where it waits for the ingredients, can always be continued,
 * whatever is known about the program. Each test opens the page, presses buttons by their visible
 * text and counts the calls.
 */
import {fireEvent, render, screen} from '@testing-library/react-native';
import {mockMultiBakerPresets} from '@/entities/multi-baker';
import {MultiBaker, type MultiBakerProps} from './multi-baker';

/**
 * Gives only the props that these tests need, hence the cast, and returns the mocks. Without an
 * argument the page has no known program.
 */
const open = (currentProgram?: MultiBakerProps['currentProgram']) => {
  const pressed = {onResume: jest.fn(), onProgramStop: jest.fn()};
  const props = {status: 'ON', currentProgram, programDuration: {hours: 0, minutes: 10}, ...pressed};
  render(<MultiBaker {...(props as unknown as MultiBakerProps)} />);
  return pressed;
};

test('the dough is baked also by a program that can not start later', () => {
  const [preset] = mockMultiBakerPresets;
  // unavailableDelayedStart makes canBeDelayed false, which must not disable the button, as in
  // this status it resumes and sets no timer.
  const {onResume} = open(preset && {...preset, unavailableDelayedStart: true});
  fireEvent.press(screen.getByText('Продолжить'));
  expect(onResume).toHaveBeenCalledTimes(1);
});

test('what was started by hand, by a program that the phone does not know, can go on and be stopped', () => {
  // No preset here, so currentProgram is undefined and hasProgram false.
  const {onResume, onProgramStop} = open();
  fireEvent.press(screen.getByText('Продолжить'));
  fireEvent.press(screen.getByText('Выключить'));
  expect([onResume, onProgramStop].map(({mock}) => mock.calls.length)).toEqual([1, 1]);
});
