/*
 * Checks that absent data is not reported as "no scenarios", while an empty array is.
 */
import {fireEvent, render, screen} from '@testing-library/react-native';
import {DeviceScheduleList} from './device-schedule-list';

test('only a list that was answered says that it is empty; another may be asked for again', () => {
  const refresh = jest.fn();
  render(<DeviceScheduleList onRefresh={refresh} />);
  expect(screen.queryByText(/нет сценариев/)).toBeNull();
  fireEvent.press(screen.getByText('Повторить'));
  expect(refresh).toHaveBeenCalled();

  screen.rerender(<DeviceScheduleList data={[]} onRefresh={refresh} />);
  // getByText throws when nothing matches, so this call is itself the check.
  screen.getByText(/нет сценариев/);
});
