/*
 * Puts the common multicooker body behind the framed commands of Bluetooth, with a radio and a
 * panel for sound and lock beside it. The body knows only minutes and a delay to the start; this
 * code turns hours and the models' own ways of counting into that, and back again when read. A
 * program must be set before Start has anything to do.
 */
import type {Clock} from '../clock';
import type {Values} from '../cloud/catalogue/layout';
import {multicookerCommands} from '../cloud/catalogue/multicooker';
import {createMulticookerBody, DELAYED_START, EXECUTE, STANDBY, WAIT_START} from './multicooker-body';
import {createRadio} from './radio';
import {createUartAppliance} from './uart';

type Options = {address: string; model: string; pairToken: number[] | null; clock: Clock};

/** Their delay is told to the end of the program. */
const toTheEnd = ['HVN-P520V', 'HVN-P530V', 'QAX-PBN535', 'HVJ-U610V'];

/** They count the program down beside the time that was set. */
const countsBeside = ['HVN-P510V', 'HVN-P520V'];

/** A multicooker that a phone reaches over Bluetooth: its own, or its gateway's. */
export const createMulticooker = ({clock, ...options}: Options) => {
  const {model} = options;
  const isKitchen = model === 'HVJ-U610V';
  const body = createMulticookerBody(clock);
  const radio = createRadio(clock);
  const panel = {isSound: true, isBlocked: false};

  const read = (): Values => {
    const {food} = body;
    // Asking may find that the program has ended, which empties the food. It is the same object,
    // so the fields read below are already the emptied ones.
    const {state, minutesLeft} = body.now();
    // The multi-kitchen counts to the start all the same.
    const delay = minutesLeft + (toTheEnd.includes(model) && !isKitchen ? food.cookMinutes : 0);
    // For a program of 60 minutes with 25 left, these models tell 1:00 as the time and 0:25 as
    // remaining. The others tell 0:25 as the time and 0 as remaining.
    const isBeside = state === EXECUTE && countsBeside.includes(model);
    const cooking = state === EXECUTE && !isBeside ? minutesLeft : food.cookMinutes;
    const remaining = state === DELAYED_START ? delay : isBeside ? minutesLeft : 0;
    return {
      ...panel,
      ...(isKitchen && {isSound: false}),
      state,
      program: food.program,
      temperature: food.temperature,
      isHeating: food.isHeating,
      product: food.product,
      timeHours: Math.floor(cooking / 60),
      timeMinutes: cooking % 60,
      remainingTimeHours: Math.floor(remaining / 60),
      remainingTimeMinutes: remaining % 60,
    };
  };

  /** While it cooks, only the settings of that program can be changed. */
  const set = (values: Values) => {
    // A delay, heating up and keeping warm count as at work too, not only the cooking itself.
    const isIdle = [STANDBY, WAIT_START].includes(body.now().state);
    if (!isIdle && values.program !== body.food.program) return {success: false};
    const cookMinutes = minutesOf(values, 'time');
    // Told 3 hours to the end of a one-hour program, the body gets 120 minutes. A delay of 0 stays
    // 0, and one shorter than the program comes out negative, which the course drops, so it starts
    // at once.
    const told = minutesOf(values, 'delayed');
    body.set({
      program: Number(values.program),
      temperature: Number(values.temperature ?? 0),
      isHeating: Boolean(values.isHeating),
      product: Number(values.ingredient),
      cookMinutes,
      delayMinutes: told > 0 && toTheEnd.includes(model) ? told - cookMinutes : told,
    });
    // The multi-kitchen answers false even though the settings have just been taken, so its answer
    // says nothing about them.
    return {success: !isKitchen};
  };

  const change = (values: object) => void Object.assign(panel, values);

  const appliance = createUartAppliance({
    ...options,
    commands: multicookerCommands,
    obey: {
      ...radio.obey,
      GetFullProgram: read,
      SetFullProgram: set,
      // The body must come first: with the model asked first, the multi-kitchen would never start.
      // It starts, and still answers false.
      Start: () => ({success: body.start() && !isKitchen}),
      Stop: () => void body.stop(),
      SetisSound: change,
      SetisBlocked: change,
      // Tells the panel's true setting, also for the multi-kitchen, whose full program always says
      // false.
      GetisSound: () => ({isSound: panel.isSound}),
    },
  });
  return Object.assign(appliance, {body, panel, radio});
};

/**
 * Parts that are missing count as 0, so a program told without a delay has none.
 */
const minutesOf = (values: Values, name: 'time' | 'delayed') =>
  Number(values[`${name}Hours`] ?? 0) * 60 + Number(values[`${name}Minutes`] ?? 0);
