import {createGattAppliance, u16} from './gatt';

const READINGS = 0x8aa2;
const GRAMS = 12;
const POUNDS_AND_OUNCES = 13;
const MINUS = 0x57;
const MOST_GRAMS = 5000;
const GRAMS_AN_OUNCE = 28.34952;

/** It shows what lies in the bowl, from the zero that somebody has set. */
export const createKitchenScale = (options: {address: string; model: string}) => {
  const bowl = {grams: 0, zero: 0, unit: 'g' as 'g' | 'oz'};

  const weight = (grams: number) => {
    if (bowl.unit === 'g') return [GRAMS, ...u16(Math.round(grams))];
    const tenths = Math.round((grams / GRAMS_AN_OUNCE) * 10);
    return [POUNDS_AND_OUNCES, Math.floor(tenths / 160), tenths % 160];
  };

  const appliance = createGattAppliance({
    ...options,
    service: 0x780a,
    characteristics: [READINGS],
    speak: say => {
      const grams = bowl.grams - bowl.zero;
      const isTooMuch = bowl.grams > MOST_GRAMS;
      const sign = grams < 0 ? MINUS : 0;
      say(READINGS, ...weight(Math.abs(grams)), 0, 0, 0, sign, Number(isTooMuch));
    },
  });
  return Object.assign(appliance, {
    bowl,
    pour: (grams: number) => {
      bowl.grams += grams;
    },
    /** What lies in the bowl counts as nothing from now on. */
    tare: () => {
      bowl.zero = bowl.grams;
    },
  });
};
