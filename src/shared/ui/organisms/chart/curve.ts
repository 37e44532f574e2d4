import {toFixedNumber} from '@/shared/lib/numbers';

export type Point = {x: number; y: number};

/** An SVG path that runs smoothly through all points: a cardinal spline. */
export const curve = (points: readonly Point[]) => {
  const at = (index: number) => points[Math.min(points.length - 1, Math.max(0, index))] as Point;
  const pieces = points.slice(1).map((end, index) => {
    const start = at(index);
    const [leaving, arriving] = [towards(start, at(index - 1), end), towards(end, at(index + 2), start)];
    return `C ${leaving} ${arriving} ${write(end)}`;
  });
  return [`M ${write(at(0))}`, ...pieces].join(' ');
};

// A sixth of the way between the neighbours, so that the line leaves a point as it reached it.
function towards(from: Point, before: Point, after: Point) {
  return write({x: from.x + (after.x - before.x) / 6, y: from.y + (after.y - before.y) / 6});
}

function write({x, y}: Point) {
  return `${toFixedNumber(x, 2)},${toFixedNumber(y, 2)}`;
}
