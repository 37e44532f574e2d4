/*
 * Turns the frames of a GATT weight scale into a weight with its date, and its feature word into
 * what the scale supports. The hook opens a session by the layout, folds each measurement frame
 * into the reading before it, and asks for the features once per session. The decoders keep no
 * state of their own.
 */
import {useEffect, useState} from 'react';
import type {Peripheral} from '@/shared/platform/bluetooth';
import {readUBit} from '../numbers';
import {at, packet, u8, u16, u32} from '../packets';
import type {GattLayout} from './session';
import {useGattReports, useGattSession} from './use-gatt-session';

/** Reads the standard body scale. Of another scale there is never a weight. */
export const useWss = (peripheral: Peripheral | null) => {
  const session = useGattSession(peripheral, standardScale);
  // The folding function is a module constant on purpose: one made anew at each render would end
  // and renew the subscription each time.
  const reading = useGattReports(session, 'measurements', noWeight, afterWeightFrame);
  const [features, setFeatures] = useState<ReturnType<typeof readFeatures> | null>(null);
  useEffect(() => {
    session?.read('features').then(
      bytes => setFeatures(readFeatures(bytes)),
      () => undefined, // a scale weighs without them
    );
  }, [session]);
  return {...reading, features};
};

export const standardScale = {
  service: [0x181d, 'weight scale service'],
  characteristics: {
    features: [0x2a9e, 'features characteristic', 'optional'],
    measurements: [0x2a9d, 'measurements characteristic'],
  },
} as const satisfies GattLayout<string>;

type Resolution = readonly [metric: number, imperial: number];

type WssReading = {
  weight: {value: number; unit: 'kg' | 'lb'} | null;
  /** Of the last reading that had one. */
  date: Date | null;
};

export const noWeight: WssReading = {weight: null, date: null};

/**
 * Keyed by a four-bit code of the feature word; code 0 and codes above 7 have no entry and come
 * out as null.
 */
const weightResolutions: Record<number, Resolution> = {
  1: [0.5, 1],
  2: [0.2, 0.5],
  3: [0.1, 0.2],
  4: [0.05, 0.1],
  5: [0.02, 0.05],
  6: [0.01, 0.02],
  7: [0.005, 0.01],
};

const heightResolutions: Record<number, Resolution> = {1: [0.01, 1], 2: [0.005, 0.5], 3: [0.001, 0.1]};

const featureWord = packet({word: u32});

export const readFeatures = (bytes: Uint8Array) => {
  // Bytes that can't be read count as word 0, so the flags are false and both resolutions null.
  const {word} = featureWord.read(bytes) ?? {word: 0};
  return [
    {
      isTimeStampSupported: readUBit(word, 0) === 1,
      isMultipleUsersSupported: readUBit(word, 1) === 1,
      isBMISupported: readUBit(word, 2) === 1,
    },
    {
      weightMeasurement: weightResolutions[readUBit(word, 3, 4)] ?? null,
      heightMeasurement: heightResolutions[readUBit(word, 7, 3)] ?? null,
    },
  ] as const;
};

const measurement = packet({flags: u8, weight: u16});
/**
 * The time follows one byte of flags and two of weight, hence offset 3.
 */
const timeStamp = packet({year: at(3, u16), month: u8, day: u8, hours: u8, minutes: u8, seconds: u8});

export const afterWeightFrame = (reading: WssReading, bytes: Uint8Array): WssReading => {
  const values = measurement.read(bytes);
  if (!values) return reading;
  const isImperial = readUBit(values.flags, 0) === 1;
  const time = readUBit(values.flags, 1) === 1 ? timeStamp.read(bytes) : null;
  // A raw 200 is 200 / 200 = 1 kg, or 200 / 100 = 2 lb when bit 0 is set. Date counts months from
  // 0, so month 3 goes in as 2.
  return {
    weight: isImperial ? {value: values.weight / 100, unit: 'lb'} : {value: values.weight / 200, unit: 'kg'},
    date: time
      ? new Date(time.year, time.month - 1, time.day, time.hours, time.minutes, time.seconds)
      : reading.date,
  };
};
