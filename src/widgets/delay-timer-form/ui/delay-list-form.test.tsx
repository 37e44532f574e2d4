/*
 * Submits the delay list form, resets it and submits again, to show that a reset alone reports
 * nothing.
 */
import {act, fireEvent, render, screen} from '@testing-library/react-native';
import {getTimeItem} from '@/shared/lib/picker-lists';
import {DelayListForm} from './delay-list-form';

test('a delay that was taken back is none', async () => {
  const onSubmit = jest.fn();
  const defaultTimerTime = getTimeItem(1, 0);
  const form = {timerTimeList: [defaultTimerTime], defaultTimerTime, submitTitle: 'Установить', onSubmit};
  render(<DelayListForm {...form} canReset />);
  const press = (name: string) => act(async () => void fireEvent.press(screen.getByText(name)));

  await press('Установить');
  await press('Сбросить');
  expect(onSubmit).toHaveBeenCalledTimes(1);
  await press('Установить');
  // The values are minutes as strings: one hour is '60', and the reset leaves '0', which must
  // still pass validation.
  expect(onSubmit.mock.calls.map(([{timerTime}]) => timerTime.value)).toEqual(['60', '0']);
});
