/**
 * Keeps timers in memory and hands out those whose minute has come. Timers are added, listed and
 * changed through the calls, while due is asked with the current time and leaves it to the caller
 * to apply the data points. Asking also changes state, since a timer that runs once is switched
 * off as it is handed out.
 */
type Timer = {
  id: string;
  devId: string;
  /** HH:mm */
  time: string;
  /** A sign for each weekday, Sunday first. Without any day it runs once. */
  loops: string;
  status: boolean;
  dps: Record<string, boolean | number | string>;
};

type Question = {devId: string};
type Change = {devId: string; ids: string[]; timerUpdate: 'OPEN' | 'CLOSE' | 'DELETE'};

const ONCE = '0000000';

/** The timers of all appliances, which the platform keeps. */
export const createTuyaTimers = () => {
  let timers: Timer[] = [];
  let count = 0;
  return {
    calls: {
      addTimer: ({devId, time, loops, dps, status}: Omit<Timer, 'id' | 'status'> & {status: number}) => {
        if (!/^\d\d:\d\d$/.test(time) || !/^[01]{7}$/.test(loops)) throw new Error('This is no timer');
        // The count never goes down, so the id of a deleted timer is not given to a new one.
        count += 1;
        timers.push({id: String(count), devId, time, loops, dps, status: status === 1});
      },
      getAllTimerList: ({devId}: Question) => [{timers: timers.filter(timer => timer.devId === devId)}],
      updateTimerStatus: ({devId, ids, timerUpdate}: Change) => {
        const isMeant = (timer: Timer) => timer.devId === devId && ids.includes(timer.id);
        if (!timers.some(isMeant)) throw new Error('There is no such timer');
        if (timerUpdate === 'DELETE') timers = timers.filter(timer => !isMeant(timer));
        // After a deletion no timer is meant any more, and this loop does nothing.
        for (const timer of timers.filter(isMeant)) timer.status = timerUpdate === 'OPEN';
      },
    },
    /** Those whose time this minute is. */
    due: (now: Date) => {
      const time = [now.getHours(), now.getMinutes()].map(part => String(part).padStart(2, '0')).join(':');
      const due = timers.filter(
        timer =>
          timer.status && timer.time === time && (timer.loops === ONCE || timer.loops[now.getDay()] === '1'),
      );
      // A timer with weekdays stays on and is handed out again if asked twice within its minute,
      // so the caller should ask once a minute.
      for (const timer of due) timer.status = timer.loops !== ONCE;
      return due;
    },
  };
};
