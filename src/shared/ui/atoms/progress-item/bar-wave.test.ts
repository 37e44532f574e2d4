/*
 * Checks single keyframes of the eased wave. Bar 0 peaks when the wave has come 1/9 of the way, at
 * √(1/18) or 23.57% of the time.
 */
import {barWave} from './bar-wave';

test.each<[number, ...[string, number][]]>([
  [0, ['0%', 1], ['23.57%', 3], ['33.33%', 1]],
  [3, ['40.82%', 1], ['47.14%', 3], ['52.86%', 1]],
  [7, ['66.67%', 1], ['76.43%', 3], ['100%', 1]],
])('the wave comes to bar %i of 8, and goes', (index, ...moments) => {
  const course = barWave({index, count: 8, topScale: 3});
  for (const [time, scaleY] of moments) expect([time, course[time]]).toEqual([time, {transform: [{scaleY}]}]);
});
