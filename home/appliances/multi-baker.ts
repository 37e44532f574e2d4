/*
 * Plays a baker whose settings and progress are kept apart: the program holds what it was told,
 * the course what is at work. Start turns the program into phases, or sends on a baker that waits
 * for its dough. Reading asks the course by the clock, so no timer is needed.
 */
import type {Clock} from '../clock';
import type {Values} from '../cloud/catalogue/layout';
import {multiBakerCommands} from '../cloud/catalogue/multi-baker';
import {createCourse} from './course';
import {createUartAppliance} from './uart';

const STANDBY = 0;
const DELAYED_START = 2;
const HEAT_TO_TEMP = 3;
const WAITS_FOR_DOUGH = 4;
const BAKES = 5;
const KEEPS_WARM = 6;

const HEAT_UP_MINUTES = 3;
const KEEP_WARM_MINUTES = 30;

type Options = {address: string; model: string; pairToken: number[] | null; clock: Clock};

/** It is told its whole program before each start, and a second start once the dough is in. */
export const createMultiBaker = ({clock, ...options}: Options) => {
  const program: Values = {program: 0, timeSet: 0, isHeating: false, preHeat: false};
  const course = createCourse<number>(clock);

  const start = () => {
    const state = course.now()?.state;
    // This check must stand before the next one, which refuses a start while anything is at work,
    // and waiting counts as work.
    if (state === WAITS_FOR_DOUGH) return void course.next();
    if (state !== undefined) return {success: false};
    const isCold = Boolean(program.preHeat);
    // The course drops phases without minutes, and also those whose minutes aren't a number, as
    // when no delay was ever told. With a timeSet of 20 and isHeating, baking is followed by 30
    // minutes of warmth.
    course.begin([
      {state: DELAYED_START, minutes: Number(program.delayedHours) * 60 + Number(program.delayedMinutes)},
      {state: HEAT_TO_TEMP, minutes: isCold ? 0 : HEAT_UP_MINUTES},
      {state: WAITS_FOR_DOUGH, minutes: isCold ? 0 : Number.POSITIVE_INFINITY},
      {state: BAKES, minutes: Number(program.timeSet)},
      {state: KEEPS_WARM, minutes: program.isHeating ? KEEP_WARM_MINUTES : 0},
    ]);
    return undefined;
  };

  const read = () => {
    const {state, secondsLeft} = course.now() ?? {state: STANDBY, secondsLeft: 0};
    // The wait for dough has no end, and infinity has no remainder by 60, so it is told as 0.
    // Otherwise 3725 seconds become 1 hour, 2 minutes and 5 seconds.
    const left = Number.isFinite(secondsLeft) ? secondsLeft : 0;
    return {
      state,
      remainingTimeHours: Math.floor(left / 3600),
      remainingTimeMinutes: Math.floor(left / 60) % 60,
      remainingTimeSeconds: left % 60,
      isAutoHeating: Boolean(program.isHeating),
      isPreHeat: Boolean(program.preHeat),
    };
  };

  const appliance = createUartAppliance({
    ...options,
    commands: multiBakerCommands,
    obey: {
      Start: start,
      Stop: () => void course.stop(),
      // Values that aren't told stay as they were. A course already begun keeps its minutes; new
      // ones count from the next start.
      SetFullProgram: values => void Object.assign(program, values),
      GetFullProgram: read,
    },
  });
  return Object.assign(appliance, {program, read});
};
