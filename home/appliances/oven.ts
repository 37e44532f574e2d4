/*
 * Plays an oven that a phone commands through `createUartAppliance`. Orders land in `obey` and
 * work on shared state: `food`, `panel`, the chosen minutes and `stage`. A program has to be
 * chosen before it can be started; starting hands four timed phases to the course, which from then
 * on says what the oven is doing. There is no timer here: the end of a program is noticed at the
 * next call of `now`.
 */
import type {Clock} from '../clock';
import type {Values} from '../cloud/catalogue/layout';
import {ovenCommands, ovenPresets} from '../cloud/catalogue/oven';
import {createCourse} from './course';
import {createUartAppliance} from './uart';

const STANDBY = 0;
const WAIT_START = 1;
const DELAYED_START = 2;
const HEAT_TO_TEMP = 3;
const WORKING = 5;
const HEAT = 6;

const HEAT_UP_MINUTES = 5;
const KEEP_WARM_MINUTES = 60;

type Options = {address: string; model: string; pairToken: number[] | null; clock: Clock};

export const createOven = ({clock, ...options}: Options) => {
  const food = {program: 0, temperature: 0, heaterPosition: 2, isGrill: false, isConvection: false};
  const panel = {isSound: true, isBlocked: false, isLight: false, isAutoLight: false, isHeating: true};
  const course = createCourse<number>(clock);
  // When the course has no phase, only this tells a program that waits for its start from one that
  // is over.
  let stage: 'idle' | 'chosen' | 'started' = 'idle';
  let cookMinutes = 0;
  let delayMinutes = 0;

  const now = () => {
    const phase = course.now();
    if (phase) return phase;
    if (stage === 'started') stage = 'idle'; // it has ended by itself
    return {state: stage === 'idle' ? STANDBY : WAIT_START, minutesLeft: 0};
  };

  const choose = ({program}: Values) => {
    // Asking `now` first frees an oven whose program has ended, so it can take a new one without
    // being stopped.
    const {state} = now();
    const preset = ovenPresets.find(preset => valuesOf(preset).program === program || cooks(preset, program));
    if (!preset || panel.isBlocked || (state !== STANDBY && state !== WAIT_START)) return {success: false};
    const {temperature = 0} = valuesOf(preset);
    const options = preset.options;
    Object.assign(food, {
      program,
      temperature,
      heaterPosition: 2,
      isGrill: options.includes('DEFAULT_GRILL'),
      isConvection: options.includes('DEFAULT_CONVECTION'),
    });
    // The time of the matching food goes before the preset's own.
    cookMinutes = minutesOf(cooks(preset, program) ?? valuesOf(preset));
    // A delay set before this is lost, so it must be sent after the program.
    delayMinutes = 0;
    stage = 'chosen';
    return undefined;
  };

  const setTime = (values: Values) => {
    const {state, minutesLeft} = now();
    const minutes = minutesOf(values);
    if (minutes === 0) return; // the program has its own
    if (state === WORKING) course.changeTime(minutes);
    // Time already cooked stays in the total, so `read` goes on from there: of 40 minutes with 10
    // left, an order for 20 gives 40 - 10 + 20 = 50, and 50 - 20 is still 30 worked.
    cookMinutes = state === WORKING ? cookMinutes - minutesLeft + minutes : minutes;
  };

  const start = () => {
    if (now().state !== WAIT_START || panel.isBlocked) return {success: false};
    stage = 'started';
    course.begin([
      {state: DELAYED_START, minutes: delayMinutes},
      {state: HEAT_TO_TEMP, minutes: HEAT_UP_MINUTES},
      {state: WORKING, minutes: cookMinutes},
      {state: HEAT, minutes: panel.isHeating ? KEEP_WARM_MINUTES : 0},
    ]);
    return undefined;
  };

  const stop = () => {
    course.stop();
    stage = 'idle';
  };

  const read = () => {
    const {state, minutesLeft} = now();
    const worked = state === WORKING ? cookMinutes - minutesLeft : 0;
    return {
      ...food,
      ...panel,
      state,
      timeHours: Math.floor(worked / 60),
      timeMinutes: worked % 60,
      remainingTimeHours: Math.floor(minutesLeft / 60),
      remainingTimeMinutes: minutesLeft % 60,
    };
  };

  // Changed in place, since `food` and `panel` are also handed out with the appliance.
  const changeFood = (values: Values) => void Object.assign(food, values);
  const changePanel = (values: Values) => void Object.assign(panel, values);

  const appliance = createUartAppliance({
    ...options,
    commands: ovenCommands,
    obey: {
      Start: start,
      Stop: () => void stop(),
      GetFullProgram: read,
      SetProgram: choose,
      // A temperature of 0 leaves the one in force and still counts as success, as no answer means
      // that.
      SetTemperature: values => (values.temperature ? changeFood(values) : undefined),
      SetCookingTime: values => void setTime(values),
      GetCookingTime: () => ({timeHours: Math.floor(cookMinutes / 60), timeMinutes: cookMinutes % 60}),
      SetDelayedTime: ({delayedHours, delayedMinutes}) => {
        delayMinutes = Number(delayedHours) * 60 + Number(delayedMinutes);
        return undefined;
      },
      SetHeaterPosition: changeFood,
      SetisGrill: changeFood,
      SetisConvection: changeFood,
      SetisHeating: changePanel,
      GetisLight: () => ({isLight: panel.isLight}),
      SetisLight: changePanel,
      GetisAutoLight: () => ({isAutoLight: panel.isAutoLight}),
      SetisAutoLight: changePanel,
      SetisSound: changePanel,
      SetisBlocked: changePanel,
    },
  });
  return Object.assign(appliance, {food, panel, read});
};

type Preset = (typeof ovenPresets)[number];

const asValues = (list: {name: string; value: number}[] = []): Record<string, number> =>
  Object.fromEntries(list.map(({name, value}) => [name, value]));

/**
 * Only the first command of a preset counts; without one the record is empty, and time and
 * temperature fall back to 0.
 */
const valuesOf = ({command}: Preset) => asValues(command[0]?.values);

/** Of the kind of food that has this program. */
const cooks = ({ingredients}: Preset, program: Values[string] | undefined) =>
  ingredients.map(({values}) => asValues(values)).find(values => values.program === program);

const minutesOf = ({timeHours = 0, timeMinutes = 0}: Values) => Number(timeHours) * 60 + Number(timeMinutes);
