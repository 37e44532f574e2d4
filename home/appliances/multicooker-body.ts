import type {Clock} from '../clock';
import {PASTA, STEAM} from '../cloud/catalogue/multicooker';
import {createCourse} from './course';

export const STANDBY = 0;
export const WAIT_START = 1;
export const DELAYED_START = 2;
export const HEAT_TO_BOIL = 3;
export const WAIT_PRODUCT = 4;
export const EXECUTE = 5;
export const HEAT = 6;

const HEAT_UP_MINUTES = 5;
const KEEP_WARM_MINUTES = 12 * 60;

const nothing = {program: 0, temperature: 0, cookMinutes: 0, delayMinutes: 0, isHeating: false, product: 0};

/** What all multicookers do with food, whoever commands them. */
export const createMulticookerBody = (clock: Clock) => {
  const food = {...nothing};
  const course = createCourse<number>(clock);
  let stage: 'idle' | 'chosen' | 'started' = 'idle';

  const stop = () => {
    course.stop();
    Object.assign(food, nothing);
    stage = 'idle';
  };

  const now = () => {
    const phase = course.now();
    if (phase) return phase;
    if (stage === 'started') stop(); // it has ended by itself
    return {state: stage === 'idle' ? STANDBY : WAIT_START, minutesLeft: food.cookMinutes};
  };

  return {
    food,
    now,
    /** Another program, or other settings of the one that is at work. */
    set: (change: Partial<typeof nothing>) => {
      const {state} = now();
      Object.assign(food, change);
      if (state === STANDBY) stage = 'chosen';
      if (state === EXECUTE && change.cookMinutes !== undefined) course.changeTime(change.cookMinutes);
    },
    /** False when there is nothing to start. */
    start: () => {
      if (now().state !== WAIT_START) return false;
      const heatsUp = food.program === STEAM || food.program === PASTA;
      stage = 'started';
      course.begin([
        {state: DELAYED_START, minutes: food.delayMinutes},
        {state: HEAT_TO_BOIL, minutes: heatsUp ? HEAT_UP_MINUTES : 0},
        {state: WAIT_PRODUCT, minutes: food.program === PASTA ? Number.POSITIVE_INFINITY : 0},
        {state: EXECUTE, minutes: food.cookMinutes},
        {state: HEAT, minutes: food.isHeating ? KEEP_WARM_MINUTES : 0},
      ]);
      return true;
    },
    stop,
    /** A person puts the products in, into water that boils. */
    load: () => {
      if (now().state === WAIT_PRODUCT) course.next();
    },
  };
};
