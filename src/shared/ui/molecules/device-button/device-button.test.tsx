/*
 * Checks which presses the button passes on after its title changes, how long it shows that it is
 * busy, and what becomes of an old error message. Time is faked, so each test moves the clock
 * itself and can place a tap to the millisecond.
 */
import {act, fireEvent, render, screen} from '@testing-library/react-native';
import {$notifications, cancelSnack, Snack} from '@/shared/lib/snack';
import {DeviceButton} from '.';

beforeEach(() => jest.useFakeTimers());
afterEach(() => jest.useRealTimers());

// Each row lists the taps, the moment of the change and the presses that count, in ms. In the
// fourth row the change comes at 100: a stop counts from 600, 500 ms later, but a start only at
// 1600. In the last row 898 is 599 ms after the tap before it and starts nothing, while 1498 is
// 600 ms after and does.
test.each([
  ['the second of a double tap does not count', [0, 599], 100, {stops: [], starts: []}],
  ['a press after a glance does', [0, 600], 100, {stops: [600], starts: [600]}],
  ['however late it has changed, it has to be read', [0, 700, 1300], 500, {stops: [1300], starts: [1300]}],
  [
    'whoever goes on tapping has it stop soon, but start only at last',
    [0, 500, 600, 1100, 1599, 1600],
    100,
    {stops: [600, 1100, 1599, 1600], starts: [1600]},
  ],
  [
    'what is pressed as it changes by itself was meant for what it said',
    [299, 898, 1498],
    0,
    {stops: [898, 1498], starts: [1498]},
  ],
])('once a button says "stop" in place of "start", or "start" again, %s', (_what, taps, changesAt, heard) => {
  const happenings = [...taps.map(at => ({at, isTap: true})), {at: changesAt, isTap: false}];
  happenings.sort((one, other) => one.at - other.at);
  const pressesOn = (isStop: boolean) => {
    let now = 0;
    const presses: number[] = [];
    // Presses before the change are left out of the record, since only those after it are in
    // question.
    const button = (isOn: boolean, hasChanged = false) => (
      <DeviceButton
        title={isOn ? 'Выключить' : 'Включить'}
        isStop={isOn}
        onPress={() => hasChanged && presses.push(now)}
      />
    );
    render(button(!isStop));
    for (const {at, isTap} of happenings) {
      // The clock moves before the tap or the change happens, so that the button and `now` agree
      // on the time.
      jest.advanceTimersByTime(at - now);
      now = at;
      if (isTap) fireEvent.press(screen.getByRole('button'));
      else screen.rerender(button(isStop, true));
    }
    // The next run needs a new button that remembers no taps of this one.
    screen.unmount();
    return presses;
  };
  expect({stops: pressesOn(true), starts: pressesOn(false)}).toEqual(heard);
});

test('whoever presses sees within 0.2 s that it was heard, until the answer comes or the button means something else', async () => {
  const answers: (() => void)[] = [];
  // Each promise stays open until the test calls its entry in `answers`, which are in the order of
  // the presses.
  const order = () => new Promise<void>(resolve => void answers.push(resolve));
  const button = (title: string) => <DeviceButton icon="IconLightningOffOn" title={title} onPress={order} />;
  // The async variant also lets promise callbacks run, so `pass(0)` is enough for an answer to
  // reach the button.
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
  // The second order is still unanswered here, so it is the new title that ends the busy sign.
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
  // The messages live in a store outside the component, and one left there would spoil the count.
  cancelSnack();
  // The first press fails and adds a message, the second succeeds and adds none. `order` removes
  // nothing itself.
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
