/*
 * Finds, for each plan that is on, the first day from today on which it still has to feed, sorts
 * these feedings by how far off they are and puts the earliest into words.
 */
import {joinTime} from '@/shared/lib/time';
import {type ParsedMealPlan, WEEK} from './meal-plan';

const DAY = 24 * 60;

/** When the feeder feeds next, as people say it. */
export const nextFeeding = (plans: ParsedMealPlan[], now: Date) => {
  // `getDay` counts from Sunday as 0, `WEEK` from Monday: Sunday becomes (0 + 6) % 7 = 6.
  const today = (now.getDay() + 6) % 7;
  const minute = joinTime({hours: now.getHours(), minutes: now.getMinutes()});
  const feedings = plans
    .filter(({isOn}) => isOn)
    .flatMap(plan => {
      const start = joinTime(plan);
      // Day 7 is today's weekday again: on Monday at 10:00, a Monday-only plan for 09:00 fails day
      // 0 and gets 7.
      const daysAhead = ahead.find(
        days =>
          plan.days.includes(weekday(today + days)) &&
          // A feeding of this very minute is neither to come nor over.
          (days > 0 || start > minute) &&
          (days < 7 || start < minute),
      );
      return daysAhead === undefined ? [] : {daysAhead, time: plan.time, start};
    })
    .sort((one, other) => (one.daysAhead - other.daysAhead) * DAY + one.start - other.start);
  const [next] = feedings;
  if (!next) return 'Не установлено';
  return `${soon[next.daysAhead] ?? onDay[(today + next.daysAhead) % 7]} в ${next.time}`;
};

const ahead = [0, 1, 2, 3, 4, 5, 6, 7];
const weekday = (place: number) => WEEK[place % 7] as string;
const soon = ['Сегодня', 'Завтра', 'Послезавтра'];
const onDay = ['Понедельник', 'Вторник', 'Среду', 'Четверг', 'Пятницу', 'Субботу', 'Воскресенье'];
