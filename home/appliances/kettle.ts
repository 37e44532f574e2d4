import {kettleCommands} from '../cloud/catalogue/kettle';
import {createUartAppliance} from './uart';

const ROOM = 20;
const STANDBY = 0;
const RUNNING = 2;
const BOIL = 0;

type Options = {address: string; model: string; pairToken: number[] | null};

/** Water that warms while a program runs and cools afterwards; `degreesPerSecond` makes a test short. */
export const createKettle = (options: Options) => {
  const kettle = {
    degreesPerSecond: 2,
    state: STANDBY,
    program: BOIL,
    temperature: 0,
    boilingDuration: 128,
    isBlocked: false,
    isSound: true,
    currentTemperature: ROOM,
  };
  let readAt = Date.now();

  const passTime = () => {
    const degrees = ((Date.now() - readAt) / 1000) * kettle.degreesPerSecond;
    readAt = Date.now();
    const target = kettle.program === BOIL ? 100 : kettle.temperature;
    if (kettle.state !== RUNNING) {
      kettle.currentTemperature = Math.max(ROOM, kettle.currentTemperature - degrees / 20);
      return;
    }
    kettle.currentTemperature = Math.min(target, kettle.currentTemperature + degrees);
    if (kettle.program === BOIL && kettle.currentTemperature === target) kettle.state = STANDBY;
  };

  const set = (state: number) => () => {
    passTime();
    kettle.state = state;
    return undefined;
  };

  const change = (values: object) => {
    passTime();
    Object.assign(kettle, values);
    return undefined;
  };

  const appliance = createUartAppliance({
    ...options,
    commands: kettleCommands,
    obey: {
      Start: set(RUNNING),
      Stop: set(STANDBY),
      SetFullProgram: change,
      SetisSound: change,
      SetisBlocked: change,
      GetFullProgram: () => {
        passTime();
        return {...kettle, currentTemperature: Math.floor(kettle.currentTemperature), isHeating: false};
      },
    },
  });
  return Object.assign(appliance, {water: kettle});
};
