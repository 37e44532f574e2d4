const LOWEST = 17;
const HIGHEST = 32;
const LAST_CONSIDERED = 50;

/** From the blue of too little weight through green and yellow to the red of far too much. */
const colours: Record<number, string> = {
  17: '#007AFF',
  18: '#2B8FB9',
  19: '#56A473',
  20: '#80B92D',
  21: '#80B92D',
  22: '#80B92D',
  23: '#80B92D',
  24: '#80B92D',
  25: '#B6C849',
  26: '#ECD665',
  27: '#ECD665',
  28: '#ECD665',
  29: '#ECD665',
  30: '#EA914F',
  31: '#E74B38',
  32: '#E40521',
};

/** A colour for each whole body-mass index from the least to the greatest. */
export const getChartGradientColors = ({min, max}: {min: number; max: number}) => {
  const [first, last] = [min, max].map(bmi => Math.floor(clamp(bmi, 0, LAST_CONSIDERED))) as [number, number];
  return Array.from({length: last - first + 1}, (_, at) => colours[clamp(first + at, LOWEST, HIGHEST)]);
};

function clamp(value: number, min: number, max: number) {
  return Math.min(max, Math.max(min, value));
}
