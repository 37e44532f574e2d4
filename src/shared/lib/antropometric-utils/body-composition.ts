/*
 * Turns a person's measurements into a body-mass index and four estimates. The index and the
 * impedance are worked out first and go, with the age, into a formula chosen by sex and body type.
 * Each formula yields a percentage of the weight; bone and muscle are then turned into kilograms,
 * while fat and water stay percentages. The tables and the exported calculators are built while
 * the module loads, so the helpers they call must stand above them.
 */
import {toFixedNumber} from '../numbers';

type Sex = 'MALE' | 'FEMALE';
type SomaType = 'NORMAL' | 'ATHLETIC';

type Person = {
  /** Whole years. */
  age: number;
  /** Metres. */
  height: number;
  /** Kilograms. */
  weight: number;
  /** What the scale measured, in ohms; 0 when it measured nothing. */
  resistance: number;
  /** "MALE" or "FEMALE"; anything else counts as not given. */
  sex?: string | null;
  /** "NORMAL" or "ATHLETIC". */
  somaType?: string | null;
};

/** Masses in kilograms. */
export type BodyParams = {
  bmi: number;
  boneMass: number;
  fatPercent: number;
  muscleMass: number;
  waterPercent: number;
};

export const calculateBmi = ({height, weight}: Pick<Person, 'height' | 'weight'>) =>
  toFixedNumber(weight / height ** 2, 2);

/** Estimates what a body consists of. Without a sex it takes the mean of both. */
export const calculateBodyParams = ({age, height, weight, resistance, sex, somaType}: Person): BodyParams => {
  // The formulas get the index with one decimal, the same figure that is returned. A man of 80 kg
  // and 1.8 m has 24.69, so they reckon with 24.7.
  const bmi = toFixedNumber(calculateBmi({height, weight}), 1);
  const body = {age, bmi, weight, impedance: calculateImpedance({resistance}), sex, somaType};
  return {
    bmi,
    boneMass: toFixedNumber(calculateBodyBoneMass(body), 1),
    fatPercent: toFixedNumber(calculateBodyFatPercent(body), 1),
    muscleMass: toFixedNumber(calculateBodyMuscleMass(body), 1),
    waterPercent: toFixedNumber(calculateBodyWaterPercent(body), 1),
  };
};

/**
 * Readings below 410, the 0 of a failed measurement among them, give 3. The formula gives 3 at 410
 * too, so the estimates do not jump there; 500 ohms give 30.
 */
export const calculateImpedance = ({resistance}: Pick<Person, 'resistance'>) =>
  resistance >= 410 ? 0.3 * (resistance - 400) : 3;

type Values = {age: number; bmi: number; impedance: number};
type Formula = (values: Values) => number;
type Formulas = Record<Sex, Record<SomaType, Formula>>;

/**
 * For a man of 30 with index 24.7 and impedance 30, normal bone is -2.112 - 0.018 - 1.167 + 7.829
 * = 4.53 percent; of 80 kg that is 3.6 kg.
 */
const linear =
  (perBmi: number, perImpedance: number, perYear: number, base: number): Formula =>
  ({age, bmi, impedance}) =>
    perBmi * bmi + perImpedance * impedance + perYear * age + base;

/** The impedance makes each step of the body-mass index weigh more. */
const compound =
  (perImpedance: number, perBmi: number, perYear: number, base: number): Formula =>
  ({age, bmi, impedance}) =>
    (perImpedance * impedance + perBmi) * bmi + perYear * age + base;

const bone: Formulas = {
  MALE: {
    NORMAL: linear(-0.0855, -0.000592, -0.0389, 7.829),
    ATHLETIC: linear(-0.0856, -0.000525, -0.0403, 8.091),
  },
  FEMALE: {
    NORMAL: linear(-0.0973, -0.000484, -0.036, 7.98),
    ATHLETIC: linear(-0.0965, -0.000402, -0.0389, 8.309),
  },
};

/**
 * The one table built with `compound`, whose first two arguments are swapped against `linear`:
 * impedance first, then index. The same man gets (0.0132 + 1.479) * 24.7 + 3 - 21.764 = 18.1
 * percent.
 */
const fat: Formulas = {
  MALE: {
    NORMAL: compound(0.00044, 1.479, 0.1, -21.764),
    ATHLETIC: compound(0.0003835, 1.504, 0.102, -26.565),
  },
  FEMALE: {
    NORMAL: compound(0.0003908, 1.506, 0.1, -12.834),
    ATHLETIC: compound(0.0003296, 1.511, 0.104, -17.241),
  },
};

/**
 * Percentages of the weight like the other tables, although the result is given in kilograms:
 * `massOf` converts them.
 */
const muscle: Formulas = {
  MALE: {
    NORMAL: linear(-0.811, -0.00565, -0.367, 74.627),
    ATHLETIC: linear(-0.819, -0.00486, -0.382, 77.389),
  },
  FEMALE: {
    NORMAL: linear(-0.694, -0.00344, -0.255, 57),
    ATHLETIC: linear(-0.685, -0.00283, -0.274, 59.225),
  },
};

const water: Formulas = {
  MALE: {
    NORMAL: linear(-1.162, -0.00813, 0.07594, 87.51),
    ATHLETIC: linear(-1.191, -0.00768, 0.08148, 91.305),
  },
  FEMALE: {
    NORMAL: linear(-1.148, -0.00573, 0.06448, 77.721),
    ATHLETIC: linear(-1.132, -0.0052, 0.07152, 80.286),
  },
};

type Body = Values & Pick<Person, 'sex' | 'somaType'>;

const percentOf =
  (part: Formulas) =>
  ({sex, somaType, ...values}: Body) => {
    // Without a known body type there is no formula, and the estimate is 0 rather than an error.
    const estimate = (each: Sex) => pick(part[each], somaType)?.(values) ?? 0;
    // The mean is taken of the two finished estimates, both made from the same age, index and
    // impedance.
    return sex === 'MALE' || sex === 'FEMALE' ? estimate(sex) : (estimate('MALE') + estimate('FEMALE')) / 2;
  };

/**
 * The body goes on whole, weight included; the formulas read only the values they name.
 */
const massOf = (part: Formulas) => (body: Body & Pick<Person, 'weight'>) =>
  (percentOf(part)(body) * body.weight) / 100;

export const calculateBodyBoneMass = massOf(bone);
export const calculateBodyMuscleMass = massOf(muscle);
export const calculateBodyFatPercent = percentOf(fat);
export const calculateBodyWaterPercent = percentOf(water);

/**
 * Comparing with both names narrows the free text to a key of the table, so null or any other text
 * gives undefined.
 */
function pick(formulas: Record<SomaType, Formula>, somaType: Person['somaType']) {
  return somaType === 'NORMAL' || somaType === 'ATHLETIC' ? formulas[somaType] : undefined;
}
