/*
 * Reckons the water of a kettle second by second from the home's clock, without a timer. Time is
 * caught up whenever somebody reads or changes the kettle, so a program, a start or a stop acts on
 * the water as it is at that moment. The kettles for the various ways of command build on this one
 * record.
 */
import type {Clock} from '../clock';

export const STANDBY = 0;
export const RUNNING = 2;

export const BOIL = 0;
export const HEAT = 1;
export const LIGHT = 3;

const SECOND = 1000;
const ROOM = 20;
const BOILING = 100;
/** Of water that is kept warm. */
const LONGEST_WARM = 2 * 60 * 60;

/** What all kettles do, however they are commanded: water that warms, is kept warm, and cools. */
export const createKettleBody = (clock: Clock) => {
  const kettle = {
    degreesPerSecond: 2,
    state: STANDBY,
    program: BOIL,
    /** To heat to, or to keep once the water has boiled; 0 keeps none. */
    temperature: 0,
    boilingDuration: 128,
    isBlocked: false,
    isSound: true,
    currentTemperature: ROOM,
    hasBoiled: false,
    secondsWarm: 0,
  };
  let readAt = clock.now();

  const passSecond = () => {
    // A light program runs too, but the water cools to room temperature meanwhile, and only a stop
    // ends it.
    const isHeating = kettle.state === RUNNING && kettle.program !== LIGHT;
    const boils = kettle.program === BOIL && !kettle.hasBoiled;
    // Boiling comes first, then the temperature to keep. With 80 set, the water goes from 20 to
    // 100 in 40 seconds, then sinks to 80 in about 200.
    const target = !isHeating ? ROOM : boils ? BOILING : kettle.temperature;
    approach(target);
    // Only seconds spent at the target count as warm, not the way there.
    if (!isHeating || kettle.currentTemperature !== target) return;
    if (boils) kettle.hasBoiled = true;
    kettle.secondsWarm += 1;
    // With no temperature to keep, the second in which it boils is also its last at work.
    if (kettle.temperature === 0 || kettle.secondsWarm > LONGEST_WARM) kettle.state = STANDBY;
  };

  const approach = (target: number) => {
    const {currentTemperature: degrees, degreesPerSecond} = kettle;
    kettle.currentTemperature =
      degrees < target
        ? Math.min(target, degrees + degreesPerSecond)
        : Math.max(target, degrees - degreesPerSecond / 20);
  };

  const passTime = () => {
    // Goes on in whole seconds; a remainder stays in readAt for the next call.
    for (; readAt + SECOND <= clock.now(); readAt += SECOND) passSecond();
  };

  const change = (values: Partial<typeof kettle>) => {
    // The time gone by must pass under the old settings before the new ones apply.
    passTime();
    Object.assign(kettle, values);
  };

  const start = () => change({state: RUNNING, hasBoiled: false, secondsWarm: 0});
  const stop = () => change({state: STANDBY});

  return {
    water: kettle,
    read: () => {
      passTime();
      // The inner reckoning stays inside; only the rest is told, with whole degrees, as cooling
      // goes in tenths.
      const {degreesPerSecond, hasBoiled, secondsWarm, ...state} = kettle;
      return {...state, currentTemperature: Math.floor(kettle.currentTemperature)};
    },
    change,
    start,
    stop,
    /** Somebody presses the kettle's own button. */
    press: () => {
      // The block holds for this button alone; start and stop work regardless.
      if (kettle.isBlocked) return;
      if (kettle.state === RUNNING) stop();
      else {
        change({program: BOIL, temperature: 0});
        start();
      }
    },
  };
};
