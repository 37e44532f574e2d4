import {joinTime} from '@/shared/lib/time';

/** Of the times only the hours and minutes count. */
export type DelayTimerFormValues = {
  delayType: 'TO_START' | 'TO_FINISH';
  timeToStart?: Date;
  timeToFinish?: Date;
};

/** The delay in minutes; the time to start is read as a duration. Undefined when a time is missing. */
export const getDelayTime = ({
  delayType,
  timeToStart,
  timeToFinish,
  programMinutes,
}: DelayTimerFormValues & {programMinutes: number}) => {
  if (!timeToStart || !timeToFinish) return undefined;
  if (delayType === 'TO_START') return minuteOfDay(timeToStart);
  return calculateDelay({now: minuteOfDay(new Date()), programMinutes, finish: minuteOfDay(timeToFinish)});
};

/** Minutes until the start of a program that ends at `finish`, the next that it can make; both are minutes of the day. */
const calculateDelay = ({now, programMinutes, finish}: Record<'now' | 'programMinutes' | 'finish', number>) =>
  (((finish - programMinutes - now) % DAY) + DAY) % DAY;

/** What is wrong with a finish that comes too soon. One that is not later than now is tomorrow's. */
export const validateFinishTime = (finish: Date, programMinutes: number) => {
  const left = minuteOfDay(finish) - minuteOfDay(new Date());
  const minutesUntilFinish = left > 0 ? left : left + DAY;
  if (minutesUntilFinish <= programMinutes) return 'Мультиварка не успеет приготовить к этому времени';
};

const DAY = 24 * 60;

const minuteOfDay = (time: Date) => joinTime({hours: time.getHours(), minutes: time.getMinutes()});
