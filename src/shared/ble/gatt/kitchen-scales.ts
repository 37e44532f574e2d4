/*
 * Turns the frames of a kitchen scale into a reading for a page. The hook opens the session and
 * folds each frame into the reading before it, starting from zero grams, so a frame may change the
 * weight, the error or neither.
 */
import {convert, convertWeight, type ScalesWeight} from '@/shared/lib/antropometric-utils';
import type {Peripheral} from '@/shared/platform/bluetooth';
import {at, flag, packet, u8, u16} from '../packets';
import type {GattLayout} from './session';
import {useGattReports, useGattSession} from './use-gatt-session';

/** The last reading stays when the scale has gone. */
export const useGattKitchenScales = (peripheral: Peripheral | null) =>
  useGattReports(useGattSession(peripheral, layout), 'readings', noReading, afterKitchenScalesFrame);

const layout = {
  service: [0x780a, 'kitchen scales service'],
  characteristics: {readings: [0x8aa2, 'readings characteristic']},
} as const satisfies GattLayout<string>;

export type KitchenScalesReading = {weight: ScalesWeight; unit: keyof ScalesWeight; isError: boolean};

export const noReading: KitchenScalesReading = {weight: {g: 0, oz: 0}, unit: 'g', isError: false};

const GRAMS = 12;
const POUNDS_AND_OUNCES = 13;
const MINUS = 0x57;

/**
 * Two layouts share bytes 1 and 2: one number of grams, or pounds followed by tenths of an ounce.
 * The type decides which is meant.
 */
const frame = packet({
  type: u8,
  grams: at(1, u16),
  pounds: at(1, u8),
  tenthsOfOunce: u8,
  sign: at(6, u8),
  isError: flag,
});

/** A frame that changes nothing gives the same reading. */
export const afterKitchenScalesFrame = (reading: KitchenScalesReading, bytes: Uint8Array) => {
  const values = frame.read(bytes);
  if (!values) return reading;
  const {isError} = values;
  // An unknown type yields undefined, which spreads to nothing: the former weight and unit stay,
  // and only the error flag can change.
  const {weight, unit} = {...reading, ...readWeight(values)};
  const isSame = weight.g === reading.weight.g && weight.oz === reading.weight.oz && unit === reading.unit;
  // Returning the same object lets React skip a redraw.
  return isSame && isError === reading.isError ? reading : {weight, unit, isError};
};

const readWeight = ({
  type,
  grams,
  pounds,
  tenthsOfOunce,
  sign,
}: NonNullable<ReturnType<typeof frame.read>>) => {
  const direction = sign === MINUS ? -1 : 1;
  const weigh = (weight: number, unit: keyof ScalesWeight) => ({
    weight: convertWeight({weight: weight * direction, system: unit}),
    unit,
  });
  if (type === GRAMS) return weigh(grams, 'g');
  // 1 pound and 55 tenths make 16 + 5.5 = 21.5 ounces.
  if (type === POUNDS_AND_OUNCES) return weigh(convert.poundsToOunces(pounds) + tenthsOfOunce / 10, 'oz');
  return undefined;
};
