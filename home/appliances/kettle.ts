/*
 * Joins the kettle's water and its lights to the framed commands of Bluetooth. Programs, starts
 * and stops go to the body, palettes to the lights. The model decides which commands it knows and
 * whether a program also starts it.
 */
import type {Clock} from '../clock';
import {kettle420Commands, kettleCommands} from '../cloud/catalogue/kettle';
import {BOIL, createKettleBody, LIGHT} from './kettle-body';
import {createKettleLights} from './kettle-lights';
import {createUartAppliance} from './uart';

type Options = {address: string; model: string; pairToken: number[] | null; clock: Clock};

/** So long after its light has gone, it drops any program that it is given. */
const LIGHT_OUT_MS = 50;

/** A kettle that a phone reaches over Bluetooth: its own, or its gateway's. */
export const createKettle = ({clock, ...options}: Options) => {
  const {water, read, change, start, stop, press} = createKettleBody(clock);
  const {lights, obey} = createKettleLights();
  const startsWithProgram = options.model === 'VT-E420V';
  let lightOutAt = 0;

  const appliance = createUartAppliance({
    ...options,
    commands: startsWithProgram ? kettle420Commands : kettleCommands,
    obey: {
      ...obey,
      Start: () => void start(),
      Stop: () => {
        // Must be noted before the stop, and only for a light. It goes by real time, not by the
        // home's clock.
        if (water.program === LIGHT) lightOutAt = Date.now();
        return void stop();
      },
      SetFullProgram: values => {
        // A program 30 ms after the light was stopped is refused and changes nothing; after 50 ms
        // it is taken.
        if (Date.now() < lightOutAt + LIGHT_OUT_MS) return {success: false};
        change(values);
        return startsWithProgram ? void start() : undefined;
      },
      SetisSound: values => void change(values),
      SetisBlocked: values => void change(values),
      GetFullProgram: () => {
        const state = read();
        // Tells whether water is kept warm after boiling: a boil with 80 set gives true, with 0
        // false.
        return {...state, isHeating: state.program === BOIL && state.temperature > 0};
      },
    },
  });
  return Object.assign(appliance, {water, press, lights});
};
