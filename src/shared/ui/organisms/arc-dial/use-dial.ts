import {type Ref, useEffect, useImperativeHandle, useRef} from 'react';
import {useSharedValue, withDelay, withTiming} from 'react-native-reanimated';
import {scheduleOnRN} from 'react-native-worklets';
import type {DialLook} from './look';
import {limitOf, type Range, settle, stepFrom, valueToRad} from './range';

export type DialHandle = {
  /** Moves the set value without reporting it. */
  setValue(value: number): void;
};

export type DialProps = {
  /** Seeds the dial; afterwards only `setValue` moves it. Buttons and limiter go by it all the time. */
  value: number;
  /** What the appliance measures. */
  currentValue: number;
  minValue: number;
  maxValue: number;
  /** The highest value that can be picked, unless the dial ends before. */
  maxSetValue?: number;
  disabled?: boolean;
  isLocked?: boolean;
  onChange: (value: number) => void;
  ref?: Ref<DialHandle>;
};

/** What a `Dial` needs, and a `step` up (1) or down (-1); picked values are multiples of `stepSize`. */
export function useDial(props: DialProps, look: DialLook, stepSize = 1) {
  const {value, currentValue, minValue, maxValue, disabled, isLocked, onChange, ref} = props;
  const maxSetValue = Math.min(props.maxSetValue ?? maxValue, maxValue);
  const range: Range = {minValue, maxValue, maxSetValue, step: stepSize};
  const measured = valueToRad(currentValue, range);
  const reached = useSharedValue(measured || 0);
  const first = valueToRad(value, range) || 0;
  const angle = useSharedValue(first);
  // Where the dial stands, or is on its way to; a drag that is broken off changes nothing of it.
  const aim = useSharedValue(first);
  const isHeld = useSharedValue(false);

  useEffect(() => {
    if (Number.isFinite(measured)) reached.value = withTiming(measured, {duration: 300});
  }, [measured, reached]);

  // Where the dial has been sent. The next step counts from there, however far it has come.
  const goal = useRef<{angle: number; isStep: boolean}>(null);
  // What the page wants to show since the last step: it has to wait, or the dial would stop on its way there.
  const wanted = useRef<number>(null);

  const show = (next: number) => {
    const target = valueToRad(next, range);
    if (!Number.isFinite(target)) return;
    aim.value = target;
    if (isHeld.value) return; // what the finger chooses is newer
    goal.current = {angle: target, isStep: false};
    angle.value = withDelay(
      150,
      withTiming(target, {duration: 300}, () => scheduleOnRN(arrive, target)),
    );
  };
  const arrive = (reachedAngle: number) => {
    if (goal.current?.angle !== reachedAngle) return;
    goal.current = null;
    if (wanted.current !== null) show(wanted.current);
    wanted.current = null;
  };
  useImperativeHandle(ref, () => ({
    setValue: next => {
      if (goal.current?.isStep) wanted.current = next;
      else show(next);
    },
  }));

  // A choice is reported before the dial has come to rest: whoever presses "start" at once means this value.
  const onRelease = () => {
    'worklet';
    const choice = settle(angle.value, range);
    aim.value = choice.angle;
    angle.value = withTiming(choice.angle, {duration: 300});
    scheduleOnRN(onChange, choice.value);
  };
  const onBreak = () => {
    'worklet';
    angle.value = withTiming(aim.value, {duration: 300});
  };
  const step = (direction: 1 | -1) => {
    const canStep = direction > 0 ? value < range.maxSetValue : value > minValue;
    if (isLocked || !canStep) return;
    const from = goal.current?.angle ?? aim.value;
    const choice = stepFrom(from, direction, range);
    goal.current = {angle: choice.angle, isStep: true};
    aim.value = choice.angle;
    wanted.current = null;
    const duration = from > limitOf(range) ? 300 : 150;
    angle.value = withTiming(choice.angle, {duration}, () => scheduleOnRN(arrive, choice.angle));
    onChange(choice.value);
  };
  return {dial: {look, range, angle, reached, value, disabled, isLocked, isHeld, onRelease, onBreak}, step};
}
