import type {Clock} from '../clock';
import {kettle420Commands, kettleCommands} from '../cloud/catalogue/kettle';
import {BOIL, createKettleBody} from './kettle-body';
import {createKettleLights} from './kettle-lights';
import {createUartAppliance} from './uart';

type Options = {address: string; model: string; pairToken: number[] | null; clock: Clock};

/** Until then it drops the next program. */
const STOPPING_MS = 50;

/** A kettle that a phone reaches over Bluetooth: its own, or its gateway's. */
export const createKettle = ({clock, ...options}: Options) => {
  const body = createKettleBody(clock);
  const {lights, obey} = createKettleLights();
  const startsWithProgram = options.model === 'VT-E420V';
  let stoppedAt = 0;

  const order = (carryOut: () => void) => () => {
    carryOut();
    return undefined;
  };
  const change = (values: object) => {
    body.change(values);
    return undefined;
  };

  const appliance = createUartAppliance({
    ...options,
    commands: startsWithProgram ? kettle420Commands : kettleCommands,
    obey: {
      ...obey,
      Start: order(body.start),
      Stop: order(() => {
        body.stop();
        stoppedAt = Date.now();
      }),
      SetFullProgram: values => {
        if (Date.now() < stoppedAt + STOPPING_MS) return {success: false};
        body.change(values);
        if (startsWithProgram) body.start();
        return undefined;
      },
      SetisSound: change,
      SetisBlocked: change,
      GetFullProgram: () => {
        const state = body.read();
        return {...state, isHeating: state.program === BOIL && state.temperature > 0};
      },
    },
  });
  return Object.assign(appliance, {water: body.water, press: body.press, lights});
};
