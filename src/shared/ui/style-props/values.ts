/** What a style prop may hold: pixels (or a step of a scale), or a text such as "12px", "49%" or "auto". */
export type Length = number | string;

const spacingScale = [0, 4, 8, 16, 32, 64, 128, 256, 512];

/** Whole numbers from 0 to 8 are steps of the spacing scale; any other number is pixels. */
export const space = (value: Length) =>
  typeof value === 'number' ? (spacingScale[value] ?? value) : length(value);

/** Numbers from 0 to 1 are a fraction of the parent; any other number is pixels. */
export const size = (value: Length) =>
  typeof value === 'number' && value >= 0 && value <= 1 ? `${value * 100}%` : length(value);

/** The phone knows pixels only as numbers. */
export const length = (value: Length) =>
  typeof value === 'string' && value.endsWith('px') ? Number.parseFloat(value) : value;

/** "8px 12px" as top, right, bottom and left. */
export function sides(value: string) {
  const [top = 0, right = top, bottom = top, left = right] = value.trim().split(/\s+/).map(space);
  return {Top: top, Right: right, Bottom: bottom, Left: left};
}

/** "1px solid #CCCCCC", or the width alone. */
export function border(value: Length) {
  const [width = 0, borderStyle, ...colour] = String(value).trim().split(/\s+/);
  return {
    borderWidth: Number.parseFloat(String(width)),
    ...(borderStyle && {borderStyle}),
    ...(colour.length > 0 && {borderColor: colour.join(' ')}),
  };
}
