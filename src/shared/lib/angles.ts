// Radians from 3 o'clock, growing counter-clockwise on the screen. Worklets: rings build their paths every frame.

export const PI = Math.PI;
export const TAU = 2 * Math.PI;

/** The same angle within one turn, from 0 up to 2π. */
export const normalize = (angle: number) => {
  'worklet';
  const rest = angle % TAU;
  return rest < 0 ? (rest + TAU) % TAU : rest;
};

/** The way from start to end, counter-clockwise. */
export const absoluteDuration = (start: number, end: number) => {
  'worklet';
  return normalize(end - start);
};

/** A piece of SVG path: counter-clockwise along a circle to (x, y). */
export const arc = (x: number, y: number, radius: number, isLarge: boolean) => {
  'worklet';
  return `A ${radius} ${radius} 0 ${isLarge ? 1 : 0} 0 ${x} ${y}`;
};

/** For callers of their own: the app reckons in radians alone. */
export const radToDeg = (angle: number) => {
  'worklet';
  return (angle * 180) / PI;
};
