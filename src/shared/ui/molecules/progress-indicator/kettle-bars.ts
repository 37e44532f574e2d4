type Temperatures = {currentValue: number; minValue: number; maxValue: number};

/** The bars of a kettle's row: filled up to the water's temperature, then a marker, then empty ones. */
export function kettleBars(count: number, {currentValue, minValue, maxValue}: Temperatures) {
  const share = maxValue === minValue ? 0 : (currentValue - minValue) / (maxValue - minValue);
  // The water may be hotter than what it is to be heated to.
  const filled = Math.min(Math.max(Math.round(share * count), 0), count);
  const isAtStart = filled === 0 && currentValue === minValue;
  return Array.from({length: count}, (_, index) => {
    if (index < filled) return 'filled';
    return index === filled && !isAtStart ? 'marker' : 'empty';
  });
}
