import {differenceInYears} from 'date-fns/differenceInYears';
import type {BiometricProfile} from '@/entities/biometric-profile';
import type {CreateAnthropometricsRequest} from '@/shared/api';
import {calculateBmi, calculateBodyParams, convert} from '@/shared/lib/antropometric-utils';
import {toFixedNumber} from '@/shared/lib/numbers';

/** What the cloud keeps of a weighing, but for where and when it was. */
export type Weighing = Omit<CreateAnthropometricsRequest, 'date' | 'deviceId'>;

type Person = Pick<BiometricProfile, 'height' | 'birthDate' | 'sex' | 'bodyType'>;

/** Nothing without a height: there is no body-mass index then. */
export const judgeWeight = (kilograms: number, {height}: Pick<Person, 'height'>): Weighing | undefined => {
  if (!height) return undefined;
  return {
    weight: convert.kilogramsToGrams(kilograms),
    bmi: calculateBmi({height: convert.centimetersToMeters(height), weight: kilograms}),
  };
};

type Measured = {
  kilograms: number;
  /** Ohms; 0 when the scale has measured none, as through socks. */
  resistance: number;
};

/** The same with what the body consists of; nothing without a profile that says whose it is. */
export const judgeBody = (
  {kilograms, resistance}: Measured,
  {height, birthDate, sex, bodyType}: Person,
  now: Date,
): Weighing | undefined => {
  if (!height || !birthDate || !sex) return undefined;
  const {bmi, ...body} = calculateBodyParams({
    age: differenceInYears(now, birthDate),
    height: convert.centimetersToMeters(height),
    weight: kilograms,
    resistance,
    sex,
    somaType: bodyType,
  });
  const weighing = {weight: convert.kilogramsToGrams(kilograms), bmi};
  if (!resistance) return weighing;
  return {
    ...weighing,
    impedance: {
      boneMassGrams: atLeastOne(toFixedNumber(body.boneMass, 0)),
      fatPercent: atLeastOne(body.fatPercent),
      muscleMassGrams: atLeastOne(toFixedNumber(body.muscleMass, 0)),
      waterPercent: atLeastOne(body.waterPercent),
    },
  };
};

// For bodies of an uncommon build the formulas may give less than nothing.
const atLeastOne = (value: number) => Math.max(1, value);
