export type Rgb = {r: number; g: number; b: number};

export const rgbToHex = (red: number, green: number, blue: number) =>
  `#${[red, green, blue].map(part => part.toString(16).padStart(2, '0')).join('')}`.toUpperCase();

/** Six hexadecimal digits, with or without "#"; null for any other text. */
export const hexToRgb = (text: string): Rgb | null => {
  const digits = /^#?([\da-f]{6})$/i.exec(text)?.[1];
  if (!digits) return null;
  const colour = Number.parseInt(digits, 16);
  return {r: colour >> 16, g: (colour >> 8) & 0xff, b: colour & 0xff};
};
