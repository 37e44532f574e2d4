import {toFixedNumber} from '@/shared/lib/numbers';

export type BarPlace = {
  /** The bar's place in its row, from 0. */
  index: number;
  count: number;
  /** How many times its height the bar has when the wave is there. */
  topScale: number;
};

/** What a wave that runs along the row does to one bar of it, as keyframes. */
export const barWave = ({index, count, topScale}: BarPlace) => {
  const half = (1 + topScale) / 2;
  const passing = [1, half, topScale, half, 1].map(
    (scaleY, at) => [timeOf((index + at / 2) / (count + 1)), scaleY] as const,
  );
  const course = [[0, 1] as const, ...passing, [1, 1] as const];
  return Object.fromEntries(
    course.map(([time, scaleY]) => [`${toFixedNumber(100 * time, 2)}%`, {transform: [{scaleY}]}]),
  );
};

/** When the wave has come so far: it gathers speed to the middle of the row, and slows down after it. */
function timeOf(way: number) {
  return way < 0.5 ? Math.sqrt(way / 2) : 1 - Math.sqrt((1 - way) / 2);
}
