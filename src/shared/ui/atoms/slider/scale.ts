export type Scale = {minValue: number; maxValue: number; step: number};

/** Where a value lies on the scale, from 0 to 1. */
export function placeOf(value: number, {minValue, maxValue}: Scale) {
  'worklet';
  const place = (value - minValue) / (maxValue - minValue);
  return Number.isFinite(place) ? Math.min(Math.max(place, 0), 1) : 0;
}

/** The nearest value that the scale's steps allow at a place from 0 to 1. */
export function valueAt(place: number, {minValue, maxValue, step}: Scale) {
  'worklet';
  const value = minValue + place * (maxValue - minValue);
  const stepped = step > 0 ? minValue + Math.round((value - minValue) / step) * step : value;
  // Steps such as 0.1 add up to 0.30000000000000004.
  return Number(Math.min(Math.max(stepped, minValue), maxValue).toFixed(6));
}
