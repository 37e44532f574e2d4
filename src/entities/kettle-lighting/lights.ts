/** A kettle's lights: the one while the water heats, and the one that it gives by itself. */
export const lights = {
  boil: {
    palette: 'BOIL_LIGHT',
    /** Where the colours stand: degrees of the water. */
    stops: [35, 70, 100],
  },
  night: {
    palette: 'NIGHT_LIGHT',
    /** Percent of the way from one colour to the other. */
    stops: [0, 50, 100],
  },
} as const;

export type LightName = keyof typeof lights;

export const DEFAULT_PICKER_COLOR_HEX = '#FF99CF';
export const DEFAULT_PICKER_COLOR_RGB = {r: 255, g: 153, b: 207};

export const PICKER_COLORS = [
  DEFAULT_PICKER_COLOR_HEX,
  '#C34CFF',
  '#6000FF',
  '#0000FF',
  '#0077FF',
  '#00DCD5',
  '#00FF00',
  '#88FF00',
  '#CCFF00',
  '#FFA200',
  '#FF5000',
  '#FF0000',
];
