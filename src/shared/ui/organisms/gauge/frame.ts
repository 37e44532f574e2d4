import {normalize} from '@/shared/lib/angles';

export type Point = {x: number; y: number};

/** The square on which a round thing is drawn, and the circle in it along which its strokes run. */
export type Frame = {size: number; center: Point; radius: number};

/** Strokes of this width touch the sides of the square. */
export const frameOf = (size: number, strokeWidth: number): Frame => ({
  size,
  center: {x: size / 2, y: size / 2},
  radius: (size - strokeWidth) / 2,
});

/**
 * The angle that a gauge's track covers. Its angles are radians that grow clockwise from the low end at the lower
 * left; the quarter beyond the high end is the gap at the bottom.
 */
export const USED_SECTOR = 1.5 * Math.PI;

/** A gauge is drawn with its low end at 3 o'clock, and turned clockwise by so many degrees. */
export const ROTATION = 135;

/** Where an angle lies on a circle about the centre, in the drawing before its turn. */
export const pointAt = (angle: number, {center, radius}: Omit<Frame, 'size'>): Point => {
  'worklet';
  return {x: center.x + radius * Math.cos(angle), y: center.y + radius * Math.sin(angle)};
};

/** A touch on the turned drawing, as a point of the drawing before its turn. */
export const beforeTurn = ({x, y}: Point, {center}: Frame): Point => {
  'worklet';
  const [dx, dy] = [x - center.x, y - center.y];
  const turn = (-ROTATION * Math.PI) / 180;
  return {
    x: center.x + dx * Math.cos(turn) - dy * Math.sin(turn),
    y: center.y + dx * Math.sin(turn) + dy * Math.cos(turn),
  };
};

/** The angle of a point of the drawing, from 0 up to a full turn. */
export const angleUnder = ({x, y}: Point, {center}: Frame) => {
  'worklet';
  return normalize(Math.atan2(y - center.y, x - center.x));
};

/** Whether a point lies in the upright square round another one, its border included. */
export const containedInSquare = (point: Point, center: Point, side: number) => {
  'worklet';
  return Math.abs(point.x - center.x) <= side / 2 && Math.abs(point.y - center.y) <= side / 2;
};
