import {twoDigits} from './numbers';

type Time = {hours: number; minutes: number};

/** Total minutes; total seconds when the time has seconds. */
export const joinTime = ({hours, minutes, seconds}: Time & {seconds?: number}) => {
  const total = hours * 60 + minutes;
  return seconds === undefined ? total : total * 60 + seconds;
};

/** Hours and minutes of a duration: 1500 minutes are 25 hours. */
export const splitTime = (total: number): Time => ({hours: Math.floor(total / 60), minutes: total % 60});

export const sumTime = (
  hours: number,
  minutes: number,
  otherHours: number,
  otherMinutes: number,
): [hours: number, minutes: number] => {
  const sum = splitTime(joinTime({hours: hours + otherHours, minutes: minutes + otherMinutes}));
  return [sum.hours, sum.minutes];
};

/** A countdown below one hour, as "m:ss". */
export const formatSeconds = (count: number) => `${Math.floor(count / 60) % 60}:${twoDigits(count % 60)}`;
