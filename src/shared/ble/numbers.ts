/** The number in `bits` bits of the value, the first of them at `shift`. */
export const readUBit = (value: number, shift = 0, bits = 1) => (value >>> shift) % 2 ** bits;

/** A number as the scales send it, mantissa and power of ten, to one decimal. */
export const parseScaled = (mantissa: number, exponent: number) =>
  Math.round(mantissa * 10 ** exponent * 10) / 10;

const weightUnits = ['KG', 'LB', 'ST', 'KG'] as const;

export type WeightUnit = (typeof weightUnits)[number];

export const parseWeightUnit = (flags: number) => weightUnits[readUBit(flags, 5, 2)] ?? 'KG';
