import {getPlural} from './plural';
import {joinTime, splitTime} from './time';

/** One option of a picker. */
export type PickerItem = {label: string; value: string | number; disabled?: boolean};

/** An appliance may report as a number what the list holds as a text. */
export const isSameValue = (one: string | number, other: string | number) => String(one) === String(other);

type TimeRange = {
  startHour: number;
  startMinute: number;
  endHour: number;
  endMinute: number;
  stepMinutes: number;
  /** False leaves the start out, so that a list joined from several ranges names a shared boundary once. */
  strictStart?: boolean;
  formatter?: (hours: number, minutes: number) => PickerItem;
};

/** "1 час 30 мин"; its value is the total minutes. */
export const getTimeItem = (hours: number, minutes: number): PickerItem => {
  const total = joinTime({hours, minutes});
  const time = splitTime(total);
  const parts = [
    time.hours && `${time.hours} ${getPlural(time.hours, 'час', 'часа', 'часов')}`,
    time.minutes && `${time.minutes} мин`,
  ];
  return {label: parts.filter(Boolean).join(' ') || 'Отсутствует', value: String(total)};
};

export const getTimeList = ({strictStart = true, formatter = getTimeItem, ...range}: TimeRange) => {
  const start = joinTime({hours: range.startHour, minutes: range.startMinute});
  const end = joinTime({hours: range.endHour, minutes: range.endMinute});
  return steps(start, end, range.stepMinutes)
    .slice(strictStart ? 0 : 1)
    .map(total => {
      const {hours, minutes} = splitTime(total);
      return formatter(hours, minutes);
    });
};

export const getTemperatureItem = (degrees: number): PickerItem => ({
  label: `${degrees}°`,
  value: String(degrees),
});

export const getTemperatureList = ({min = 35, max = 180, step = 1} = {}) =>
  steps(min, max, step).map(getTemperatureItem);

// Steps come from the cloud: one that leads nowhere leaves the first value alone.
function steps(first: number, last: number, step: number) {
  const count = step > 0 ? Math.floor((last - first) / step) + 1 : 1;
  return Array.from({length: Math.max(0, count)}, (_, index) => first + index * step);
}
