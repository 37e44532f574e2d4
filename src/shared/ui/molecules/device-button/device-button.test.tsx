import {fireEvent, render, screen} from '@testing-library/react-native';
import {DeviceButton} from '.';

beforeEach(() => jest.useFakeTimers());
afterEach(() => jest.useRealTimers());

test('a double tap that meets another meaning does not count; a press after a glance does', () => {
  const start = jest.fn();
  const stop = jest.fn();
  const button = (isOn: boolean) => (
    <DeviceButton title={isOn ? 'Выключить' : 'Включить'} onPress={isOn ? stop : start} />
  );
  const press = () => fireEvent.press(screen.getByRole('button'));
  render(button(false));
  press();
  expect(start).toHaveBeenCalledTimes(1);
  screen.rerender(button(true));
  jest.advanceTimersByTime(299);
  press();
  expect(stop).not.toHaveBeenCalled();
  jest.advanceTimersByTime(1);
  press();
  expect(stop).toHaveBeenCalledTimes(1);
});
