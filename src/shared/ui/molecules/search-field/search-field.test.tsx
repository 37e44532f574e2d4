import {fireEvent, render, screen} from '@testing-library/react-native';
import {SearchField} from './search-field';

// The debounce waits on timers, so the test moves the clock by hand.
beforeEach(() => jest.useFakeTimers());
afterEach(() => jest.useRealTimers());

test('a search is reported once typing pauses, without the blanks around it; cancelling ends it', () => {
  const onChangeText = jest.fn();
  render(<SearchField onChangeText={onChangeText} />);
  const input = screen.getByPlaceholderText('Искать устройство');
  // The changes come at 0, 10 and 20 ms and each restarts the wait, so the report is due at 40,
  // not at 30.
  for (const text of [' ч', ' ча', ' чай ']) {
    fireEvent.changeText(input, text);
    jest.advanceTimersByTime(10);
  }
  expect(onChangeText).not.toHaveBeenCalled();
  jest.advanceTimersByTime(10);
  fireEvent.press(screen.getByText('Отмена'));
  jest.advanceTimersByTime(20);
  expect(onChangeText.mock.calls).toEqual([['чай'], ['']]);
});
