/*
 * Plays a coffee maker that answers framed commands from one shared record, the machine. Start,
 * Stop and the setting of the time move it between idle, work and delayed start, and note when the
 * new state ends. Nothing runs in the background: a state that is over is left only when
 * GetFullProgram asks.
 */
import type {Clock} from '../clock';
import {coffeeMakerCommands} from '../cloud/catalogue/coffee-maker';
import type {Values} from '../cloud/catalogue/layout';
import {createUartAppliance} from './uart';

const IDLE = 0;
const WORK = 2;
const DELAYED_START = 5;

const MINUTE = 60_000;
const HOUR = 60 * MINUTE;
const DAY = 24 * HOUR;

type Options = {address: string; model: string; pairToken: number[] | null; clock: Clock};

/** It has a clock of its own, and starts by itself at the time of day that it was given. */
export const createCoffeeMaker = ({clock, ...options}: Options) => {
  const machine = {
    state: IDLE,
    isDelayedStart: false,
    delayedHours: 0,
    delayedMinutes: 0,
    isAroma: true,
    isSound: false,
    isBlocked: false,
  };
  /** By the clock of the home. */
  let midnight = clock.now();
  // Means nothing while the machine is idle; passTime looks at the state first.
  let stateEndsAt = 0;

  // Until it has been told the time, its day begins at the moment it was created.
  const timeOfDay = () => (clock.now() - midnight) % DAY;

  const enter = (state: number, duration = 0) => {
    machine.state = state;
    machine.isDelayedStart = state === DELAYED_START;
    stateEndsAt = clock.now() + duration;
    return undefined;
  };

  // One state at a time: however many hours have passed, somebody sees the coffee being made.
  const passTime = () => {
    // The next state is timed from this reading, not from the end of the last one. A delay that
    // ended three hours ago still gives a full minute of work from now.
    if (machine.state === IDLE || clock.now() < stateEndsAt) return;
    if (machine.state === DELAYED_START) enter(WORK, MINUTE);
    else enter(IDLE);
  };

  // The flag comes with the program and asks for the delay. Every change of state sets it anew, so
  // after a Stop or a finished delay the next Start works at once, unless a program sets it again.
  const start = () => (machine.isDelayedStart ? wait() : enter(WORK, MINUTE));

  /** By its own clock. */
  const wait = () => {
    const startsAt = machine.delayedHours * HOUR + machine.delayedMinutes * MINUTE;
    // Adding a day before the remainder carries the start over midnight: at 22:00, a start at 7:30
    // gives (7.5 - 22 + 24) % 24, or 9.5 hours.
    return enter(DELAYED_START, (startsAt - timeOfDay() + DAY) % DAY);
  };

  const change = (values: object) => void Object.assign(machine, values);

  const appliance = createUartAppliance({
    ...options,
    commands: coffeeMakerCommands,
    obey: {
      Start: start,
      Stop: () => enter(IDLE),
      SetFullProgram: change,
      SetisSound: change,
      SetisBlocked: change,
      SetisAroma: change,
      SetCurrentTime: ({currentTimeHours, currentTimeMinutes}: Values) => {
        midnight = clock.now() - Number(currentTimeHours) * HOUR - Number(currentTimeMinutes) * MINUTE;
        // The wait was reckoned by the old time of day, so it is reckoned again.
        return machine.state === DELAYED_START ? wait() : undefined;
      },
      GetFullProgram: () => {
        passTime();
        return {
          ...machine,
          currentTimeHours: Math.floor(timeOfDay() / HOUR),
          currentTimeMinutes: Math.floor((timeOfDay() % HOUR) / MINUTE),
        };
      },
    },
  });
  return Object.assign(appliance, {machine});
};
