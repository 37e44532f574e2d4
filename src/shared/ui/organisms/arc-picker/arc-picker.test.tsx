/*
 * Checks that steps from the buttons, a screen reader and the owner's ref agree on one value and
 * are reported rightly. Fake timers stand in for the animation time, and onChange collects the
 * reports. The value prop stays as it was after a report, so a later step can only count from
 * where the dial was sent.
 */
import {act, fireEvent, render, screen} from '@testing-library/react-native';
import {cloneElement, createRef} from 'react';
import type {DialHandle} from '../arc-dial';
import {HumidityPicker} from '../humidity-picker';
import {TemperaturePicker} from '../temperature-picker';

beforeEach(() => jest.useFakeTimers());
afterEach(() => jest.useRealTimers());

const pass = (time: number) => act(() => jest.advanceTimersByTime(time));
const kettle = {minValue: 35, maxValue: 100, maxSetValue: 90, currentValue: 40};
const humidifier = {minValue: 40, maxValue: 80, currentValue: 50};

// The value prop decides whether a step is allowed: 89 is below 90, so each press reports the
// clamped 90, while 100 is above it and reports nothing.
test.each([
  ['up to the limit', TemperaturePicker, {...kettle, value: 89}, 'Увеличить', [90, 90, 90]],
  ['down to the low end', TemperaturePicker, {...kettle, value: 36}, 'Уменьшить', [35, 35, 35]],
  ['in the middle', TemperaturePicker, {...kettle, value: 50}, 'Увеличить', [51, 52, 53]],
  ['up from between two fives', HumidityPicker, {...humidifier, value: 77}, 'Увеличить', [80, 80, 80]],
  [
    'up to a high end below the limit',
    HumidityPicker,
    {...humidifier, maxValue: 75, maxSetValue: 80, value: 70},
    'Увеличить',
    [75, 75, 75],
  ],
  ['above the limit', TemperaturePicker, {...kettle, value: 100}, 'Увеличить', []],
])('quick presses %s all count, and report nothing out of range', (_, Picker, props, button, reported) => {
  const onChange = jest.fn();
  render(<Picker {...props} onChange={onChange} />);
  for (let press = 0; press < 3; press++) {
    fireEvent.press(screen.getByLabelText(button));
    // Shorter than the 150 ms of a step, so the next press comes while the dial is moving and must
    // count from its goal: 50 gives 51, 52, 53.
    pass(100);
  }
  pass(500);
  expect(onChange.mock.calls.flat()).toEqual(reported);
});

test('a step that is taken back on the way is taken back once the dial has arrived', () => {
  const onChange = jest.fn();
  const ref = createRef<DialHandle>();
  render(<TemperaturePicker {...kettle} ref={ref} value={50} onChange={onChange} />);
  const stepUp = () => fireEvent.press(screen.getByLabelText('Увеличить'));
  stepUp();
  act(() => ref.current?.setValue(50));
  // The step takes 150 ms, then the waiting 50 is shown after a delay of 150 and a move of 300:
  // 600 in all. Were it lost, the second press would report 52.
  pass(1000);
  stepUp();
  expect(onChange.mock.calls).toEqual([[51], [51]]);
});

test('a screen reader moves the value too, unless the picker is locked; the owner moves it unreported', () => {
  const onChange = jest.fn();
  const ref = createRef<DialHandle>();
  const picker = (
    <TemperaturePicker {...kettle} ref={ref} value={50} statusText="Нагреть до" onChange={onChange} />
  );
  const {rerender} = render(picker);
  const increment = () =>
    fireEvent(screen.getByLabelText('Нагреть до'), 'accessibilityAction', {
      nativeEvent: {actionName: 'increment'},
    });

  act(() => ref.current?.setValue(60));
  pass(600);
  expect(onChange).not.toHaveBeenCalled();
  increment();
  pass(300);
  expect(onChange.mock.calls).toEqual([[61]]);
  rerender(cloneElement(picker, {isLocked: true}));
  increment();
  pass(300);
  expect(onChange).toHaveBeenCalledTimes(1);
});
