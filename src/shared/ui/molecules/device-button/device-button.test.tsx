import {act, fireEvent, render, screen} from '@testing-library/react-native';
import {$notifications, cancelSnack, Snack} from '@/shared/lib/snack';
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

test('whoever presses sees within 0.2 s that it was heard, until the answer comes or the button means something else', async () => {
  const answers: (() => void)[] = [];
  const order = () => new Promise<void>(resolve => void answers.push(resolve));
  const button = (title: string) => <DeviceButton icon="IconLightningOffOn" title={title} onPress={order} />;
  const pass = (ms: number) => act(() => jest.advanceTimersByTimeAsync(ms));
  const isBusy = () => screen.getByRole('button').props.accessibilityState?.busy;
  render(button('Включить'));
  const press = async () => {
    fireEvent.press(screen.getByRole('button'));
    await pass(150);
  };
  await press();
  expect(isBusy()).toBe(true);
  answers[0]?.();
  await pass(0);
  expect(isBusy()).toBe(false);

  await press();
  screen.rerender(button('Выключить'));
  expect(isBusy()).toBe(false);

  answers[1]?.();
  await pass(300);
  fireEvent.press(screen.getByRole('button'));
  answers[2]?.(); // so quick an answer needs no sign
  await pass(150);
  expect(isBusy()).toBe(false);
});

test('who presses again after the appliance has not obeyed no longer reads of it', async () => {
  cancelSnack();
  const answers = [false, true];
  const order = async () => {
    const hasObeyed = answers.shift();
    if (!hasObeyed) Snack.error({message: 'Произошла ошибка, повторите позже.'});
    return hasObeyed;
  };
  render(<DeviceButton title="Выключить" onPress={order} />);
  const messagesAfterPress = async () => {
    fireEvent.press(screen.getByRole('button'));
    await act(() => jest.advanceTimersByTimeAsync(1000));
    return $notifications.getState().length;
  };
  expect(await messagesAfterPress()).toBe(1);
  expect(await messagesAfterPress()).toBe(0);
});
