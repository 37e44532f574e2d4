type Rgb = {r: number; g: number; b: number};

export const rgbToHex = (red: number, green: number, blue: number) =>
  `#${[red, green, blue].map(part => part.toString(16).padStart(2, '0')).join('')}`.toUpperCase();

/** Six hexadecimal digits, with or without "#"; null for any other text. */
export const hexToRgb = (text: string): Rgb | null => {
  const digits = /^#?([\da-f]{6})$/i.exec(text)?.[1];
  if (!digits) return null;
  const colour = Number.parseInt(digits, 16);
  return {r: colour >> 16, g: (colour >> 8) & 0xff, b: colour & 0xff};
};

/** What a person would call it; the text itself when it is no colour. */
export const nameOfColour = (text: string) => {
  const colour = hexToRgb(text);
  if (!colour) return text;
  const {r, g, b} = colour;
  const [max, min] = [Math.max(r, g, b), Math.min(r, g, b)];
  if (max - min < 24) return max > 200 ? 'белый' : max > 50 ? 'серый' : 'чёрный';
  const [start, distance] = max === r ? [0, g - b] : max === g ? [120, b - r] : [240, r - g];
  const hue = (start + (60 * distance) / (max - min) + 360) % 360;
  return hues.find(([end]) => hue < end)?.[1] ?? 'красный';
};

/** Degrees around the colour wheel at which each name ends. */
const hues: [end: number, name: string][] = [
  [10, 'красный'],
  [30, 'оранжевый'],
  [50, 'янтарный'],
  [65, 'жёлтый'],
  [80, 'лимонный'],
  [100, 'салатовый'],
  [160, 'зелёный'],
  [195, 'бирюзовый'],
  [225, 'голубой'],
  [250, 'синий'],
  [270, 'фиолетовый'],
  [300, 'сиреневый'],
  [345, 'розовый'],
];
