import type {Clock} from '../clock';
import {createGattAppliance, type Say, u16, u32} from './gatt';

const FROM_PHONE = 0x8a81;
const TO_PHONE = 0x8a82;
const MEASUREMENTS = 0x8a21;

const PASSWORD = 0xa0;
const CHALLENGE = 0xa1;
const IDENTIFY = 0x21;
const ANSWER = 0x20;
const SET_TIME = 0x02;
const END_PAIRING = 0x22;

/** Five times a second: so long it takes to measure. */
const TAKES = 5;
const DAY_S = 24 * 60 * 60;
const HUNDREDTHS = 0xfe; // an exponent of -2

type Options = {address: string; model: string; pairToken: number[] | null; clock: Clock};

/**
 * A scale that also measures the body's resistance. It weighs only for a phone that has answered its challenge, and
 * tells an old weighing first. Somebody stands on it as long as `person.kilograms` is not 0.
 */
export const createBodyCompositionScale = ({pairToken, clock, ...options}: Options) => {
  const person = {kilograms: 64.4, resistance: 512};
  const password = pairToken?.slice(0, 4) ?? [7, 7, 7, 7];
  const challenge = [0x5a, 0x11, 0xc3, 0x08];
  let isPaired = pairToken !== null;
  let isAnswered = false;
  /** Between its clock, which begins with the year 2010, and the home's. */
  let clockIsAhead = 0;
  let measured = 0;

  const now = () => Math.floor(clock.now() / 1000) + clockIsAhead;

  const tell = (say: Say, kilograms: number, time: number) => {
    const value = (hundredths: number) => [...u16(Math.round(hundredths)), 0, HUNDREDTHS];
    const resistance = value(person.resistance * 100);
    say(MEASUREMENTS, 0, ...value(kilograms * 100), ...u32(time), ...resistance, ...resistance);
  };

  const speak = (say: Say) => {
    if (!isAnswered || person.kilograms === 0) measured = 0;
    else if (measured++ === TAKES) tell(say, person.kilograms, now());
  };

  const told: Parameters<typeof createGattAppliance>[0]['told'] = (
    _characteristic,
    [type, ...bytes],
    say,
  ) => {
    if (type === IDENTIFY) say(TO_PHONE, CHALLENGE, ...challenge);
    if (type === ANSWER) isAnswered = challenge.every((byte, i) => bytes[i] === (byte ^ (password[i] ?? 0)));
    if (type === SET_TIME) {
      clockIsAhead = Buffer.from(bytes).readUInt32LE() - Math.floor(clock.now() / 1000);
      if (isAnswered && isPaired) tell(say, person.kilograms + 1, now() - DAY_S);
    }
    if (type === END_PAIRING) isPaired = isAnswered;
  };

  const appliance = createGattAppliance({
    ...options,
    service: 0x7802,
    characteristics: [FROM_PHONE, TO_PHONE, MEASUREMENTS],
    speak,
    told,
    heard: (characteristic, say) => {
      if (characteristic !== TO_PHONE) return;
      isAnswered = false;
      measured = 0;
      if (isPaired) say(TO_PHONE, CHALLENGE, ...challenge);
      else say(TO_PHONE, PASSWORD, ...password);
    },
  });
  const forgetPhones = () => {
    isPaired = false;
  };
  return Object.assign(appliance, {person, forgetPhones});
};
