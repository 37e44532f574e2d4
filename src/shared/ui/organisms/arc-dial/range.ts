import {USED_SECTOR} from '../gauge';

/** What a dial can show, up to where a value may be picked, and of what the picked values are multiples. */
export type Range = {minValue: number; maxValue: number; maxSetValue: number; step: number};

/** A value, and the angle at which the dial shows it. */
export type Choice = {value: number; angle: number};

// A worklet takes along what it uses at the moment it is made: each function stands below those it calls.

const division = ({minValue, maxValue}: Range) => {
  'worklet';
  return USED_SECTOR / (maxValue - minValue);
};

/** Units above the minimum, within the range. */
const getBoundedValue = ({
  value,
  minValue,
  maxValue,
}: Omit<Range, 'maxSetValue' | 'step'> & {value: number}) =>
  Math.min(Math.max(value, minValue), maxValue) - minValue;

/** The angle of a value; one outside the range has the angle of the nearer end. */
export const valueToRad = (value: number, range: Range) =>
  getBoundedValue({...range, value}) * division(range);

/** The highest angle that can be picked; beyond it lies the limiter's zone. */
export const limitOf = (range: Range) => {
  'worklet';
  return (range.maxSetValue - range.minValue) * division(range);
};

/** Whole units from the low end to an angle; a half goes up, whatever the last digits of a sum say. */
export const radToValue = (angle: number, range: Range) => {
  'worklet';
  return Math.round(angle / division(range) + 1e-9);
};

/** The value at an angle: of the nearest whole unit, or of the next one above that can be picked. */
export const getCommonValue = (angle: number, range: Range) => {
  'worklet';
  const value = range.minValue + radToValue(angle, range);
  const top = value > range.maxSetValue ? range.maxValue : range.maxSetValue;
  return Math.min(Math.ceil(value / range.step) * range.step, top);
};

/** Where a dial comes to rest that is let go at an angle: on a whole unit, or at the limit if it stood beyond. */
export const settle = (angle: number, range: Range): Choice => {
  'worklet';
  const limit = limitOf(range);
  return angle > limit
    ? {angle: limit, value: range.maxSetValue}
    : {angle: radToValue(angle, range) * division(range), value: getCommonValue(angle, range)};
};

/** One step up (1) or down (-1) from an angle, never out of what can be picked. */
export const stepFrom = (angle: number, direction: 1 | -1, range: Range): Choice => {
  const limit = limitOf(range);
  const next = angle > limit ? limit : angle + direction * range.step * division(range);
  const target = Math.min(Math.max(next, 0), limit);
  return {angle: target, value: getCommonValue(target, range)};
};
