/*
 * Reports a weight that swings and then settles, at most one message for each call of `speak`.
 * `swings` counts those calls; stepping off or `heard` sets it back, and the weighing is told
 * anew.
 */
import type {Clock} from '../clock';
import {createGattAppliance, type Say, u16} from './gatt';

const FEATURES = 0x2a9e;
const MEASUREMENTS = 0x2a9d;
const HAS_TIME = 2;
/** Five times a second: so long the weight still swings. */
const SWINGS = 5;

/** The standard body scale. Somebody stands on it as long as `person.kilograms` is not 0. */
export const createStandardScale = ({clock, ...options}: {address: string; model: string; clock: Clock}) => {
  const person = {kilograms: 70.4};
  let swings = 0;

  const tell = (say: Say, flags: number, kilograms: number, time: number[] = []) =>
    say(MEASUREMENTS, flags, ...u16(Math.round(kilograms * 200)), ...time);

  // For 70.4 kg the five swinging values climb from 80% (56.32) to 96%; the sixth call sends the
  // full weight with the time, and later calls stay silent as the count has passed `SWINGS`.
  const speak = (say: Say) => {
    const {kilograms} = person;
    if (kilograms === 0) swings = 0;
    else if (swings < SWINGS) tell(say, 0, kilograms * (0.8 + 0.04 * swings++));
    else if (swings++ === SWINGS) tell(say, HAS_TIME, kilograms, timeStamp(new Date(clock.now())));
  };

  const appliance = createGattAppliance({
    ...options,
    service: 0x181d,
    characteristics: [FEATURES, MEASUREMENTS],
    speak,
    heard: () => {
      swings = 0;
    },
    read: () => Buffer.from([0x39, 0, 0, 0]),
  });
  return Object.assign(appliance, {person});
};

function timeStamp(date: Date) {
  return [
    ...u16(date.getFullYear()),
    ...[date.getMonth() + 1, date.getDate(), date.getHours(), date.getMinutes(), date.getSeconds()],
  ];
}
