/*
 * Pairs with a body-composition scale and takes a weighing from it, both over a GATT session whose
 * subscriptions drive the exchange. The scale speaks first: its indications bring a password or a
 * challenge, and each is answered by writes made one after another. Pairing yields a token that
 * begins with the password, and measuring needs that token to answer the next challenge. Answering
 * also sets the scale's clock, by which a weighing is later judged new or old.
 */
import {scalesAppId} from '@/shared/config/appliances';
import type {BluetoothCentral, Peripheral} from '@/shared/platform/bluetooth';
import {parseScaled, parseWeightUnit, type WeightUnit} from '../numbers';
import {at, FieldNumberArray, i8, type PairToken, packet, u8, u16, u32} from '../packets';
import {because, firstOf, type GattSession, openGattSession} from './session';

type Central = Pick<BluetoothCentral, 'cancelTransaction'>;

const service = [0x7802, 'scales service'] as const;
const indications = [0x8a82, 'pair indication characteristic'] as const;
const writes = [0x8a81, 'pair write characteristic'] as const;
const data = [0x8a21, 'daata indication characteristic'] as const;

const indication = packet({type: u8, value: FieldNumberArray(4)});
const PASSWORD = 0xa0;
const CHALLENGE = 0xa1;

const IDENTIFY = 0x21;
const ANSWER = 0x20;
const SET_TIME = 0x02;
const END_PAIRING = 0x22;

/** Learns the scale's password: the token by which it knows the phone from then on. */
export const pairScales = async (central: Central, peripheral: Peripheral): Promise<PairToken> => {
  const scales = await openGattSession(central, peripheral, {
    service,
    characteristics: {indications, writes},
  });
  // Kept outside the callback because the password and the challenge come in separate frames.
  let password: number[] | undefined;
  return firstOf(scales, 'indications', 'Error weight measurement.', async frame => {
    const {type, value = []} = indication.read(frame) ?? {};
    if (type === PASSWORD) {
      // Stored before the first await, so a challenge that arrives while the identification is
      // still being written finds it.
      password = value;
      await tell(scales, [IDENTIFY, ...scalesAppId]);
    }
    if (type !== CHALLENGE) return undefined;
    if (!password) throw new Error('Error getting device password.');
    await answerChallenge(scales, value, password);
    // Awaited before the token is returned, because the first result ends the subscription and
    // completes the pairing.
    await tell(scales, [END_PAIRING]);
    // Password 1, 2, 3, 4 gives the token 1, 2, 3, 4, 0, 0, 0, 0.
    return [...password, 0, 0, 0, 0];
  });
};

export type ScalesMeasurement = {
  weightUnit: WeightUnit;
  weight: number;
  /** By the scale's clock. */
  timestamp: number;
  impedance5: number;
  impedance50: number;
};

const MOST_SECONDS_APART = 5;

/** Waits for a weighing of this moment: the scale sends its old ones too. */
export const measureWeight = async (central: Central, peripheral: Peripheral, pairToken: PairToken) => {
  const characteristics = {indications, writes, data};
  const scales = await openGattSession(central, peripheral, {service, characteristics});
  const known = firstOf(scales, 'indications', 'Error monitoring.', async frame => {
    const {type, value = []} = indication.read(frame) ?? {};
    if (type !== CHALLENGE) return undefined;
    await answerChallenge(scales, value, pairToken);
    return true;
  });
  // Subscribed without waiting for the challenge to be answered, so no early weighing is missed.
  const measured = firstOf(scales, 'data', 'Error monitoring.', frame => {
    const measurement = readMeasurement(frame);
    // The difference counts in both directions, and exactly 5 seconds still passes. A frame too
    // short to read gives null and is skipped as well.
    const isNew = measurement && Math.abs(measurement.timestamp - scalesTime()) <= MOST_SECONDS_APART;
    return isNew ? measurement : undefined;
  });
  // A successful answer only leads back to `measured`, while a failed one rejects the whole.
  // Ending the session also closes the indications when the weight came first.
  return Promise.race([measured, known.then(() => measured)]).finally(scales.end);
};

/**
 * Bytes 3, 11 and 15 are skipped: each exponent is placed by its own offset, and the frame takes
 * 17 bytes. A weight of 6512 with exponent -2 stands for 65.12.
 */
const measurementFrame = packet({
  flags: u8,
  weight: u16,
  weightExponent: at(4, i8),
  timestamp: u32,
  impedance5: u16,
  impedance5Exponent: at(12, i8),
  impedance50: u16,
  impedance50Exponent: at(16, i8),
});

export const readMeasurement = (bytes: Uint8Array): ScalesMeasurement | null => {
  const frame = measurementFrame.read(bytes);
  return (
    frame && {
      weightUnit: parseWeightUnit(frame.flags),
      weight: parseScaled(frame.weight, frame.weightExponent),
      timestamp: frame.timestamp,
      impedance5: parseScaled(frame.impedance5, frame.impedance5Exponent),
      impedance50: parseScaled(frame.impedance50, frame.impedance50Exponent),
    }
  );
};

const answerChallenge = async (scales: GattSession<'writes'>, challenge: number[], password: number[]) => {
  // XOR byte by byte: challenge ff, 0, 0, 1 with password 1, 2, 3, 4 gives fe, 2, 3, 5. Only as
  // many password bytes count as the challenge has, so the zeros that end a token do not matter
  // here.
  await tell(scales, [ANSWER, ...challenge.map((byte, i) => byte ^ (password[i] ?? 0))]);
  await tell(scales, [SET_TIME, ...u32.write(scalesTime())]);
};

const tell = (scales: GattSession<'writes'>, bytes: number[]) =>
  because('Error listening pair indication characteristic.', scales.write('writes', bytes));

const SCALES_EPOCH = Date.UTC(2010, 0, 1);

/**
 * Whole seconds since the start of 2010 in UTC, used both to set the clock and to compare
 * timestamps, so the two must stay on the same epoch.
 */
const scalesTime = () => Math.floor((Date.now() - SCALES_EPOCH) / 1000);
