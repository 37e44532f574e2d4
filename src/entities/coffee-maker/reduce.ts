/*
 * Works out the next state of a coffee maker's page from the present one and an event, along with
 * the steps to send and the run to report as ended. It sends nothing itself. Start and stop leave
 * the state alone and put their new status in done, while a reading goes through take.
 */
import {
  become,
  flipSwitch,
  followLink,
  followReading,
  followRun,
  nameOfCode,
  type Outcome,
  type Reduce,
  readNumbers,
  readSwitches,
} from '@/entities/appliance';
import type {Reply} from '@/shared/ble';
import {getPropBoolean, getPropNumber} from '@/shared/lib/props';
import {setClock} from './clock';
import {type CoffeeMaker, type CoffeeMakerEvent, type CoffeeMakerTraits, canSetClock} from './coffee-maker';
import {getPageStatusByCoffeeMakerState} from './states';

/** The rules of a coffee maker's page. */
export const reduceCoffeeMaker: Reduce<CoffeeMaker, CoffeeMakerEvent, CoffeeMakerTraits> = (
  coffeeMaker,
  event,
  traits,
) => {
  switch (event.type) {
    case 'link': {
      // Any link state but ready drops the mark, so the clock is set once more after a new
      // connection; ready alone keeps it as it was.
      const isClockSet = coffeeMaker.isClockSet && event.state === 'ready';
      return {state: {...coffeeMaker, ...followLink(event.state), isClockSet}};
    }
    case 'read':
      return followReading(coffeeMaker, event.reading, reply => take(coffeeMaker, reply, traits));

    case 'setClock': {
      if (coffeeMaker.isClockSet || !canSetClock(coffeeMaker)) return {state: coffeeMaker};
      // The mark is made together with the step, not in done, so a second event sends nothing even
      // before the machine has answered.
      return {state: {...coffeeMaker, isClockSet: true}, steps: [setClock(event.now)], isUnasked: true};
    }

    case 'flip':
      return flipSwitch(coffeeMaker, event);
    case 'start':
      return {state: coffeeMaker, steps: [{send: 'Start', needs: 'success'}], done: become('ON')};
    case 'stop':
      return {state: coffeeMaker, steps: [{send: 'Stop', needs: 'success'}], done: become('READY')};
  }
};

const take = (
  coffeeMaker: CoffeeMaker,
  reply: Partial<Reply>,
  {coffeeMakerStateMap, programId}: CoffeeMakerTraits,
): Outcome<CoffeeMaker> => {
  // A code without a name gives undefined, which is neither running nor over and shows as
  // NOT_AVAILABLE.
  const state = nameOfCode(coffeeMakerStateMap, getPropNumber(reply, 'state'));
  // What was seen before is passed in and kept again below, so that IDLE ends a run only after
  // WORK.
  const {isRunSeen, hasEnded} = followRun(coffeeMaker.isRunSeen, {
    isRunning: state === 'WORK',
    isOver: state === 'IDLE',
  });
  return {
    state: {
      ...coffeeMaker,
      ...readNumbers(coffeeMaker, reply, times),
      ...readSwitches(coffeeMaker, reply, switches),
      status: getPageStatusByCoffeeMakerState(state, getPropBoolean(reply, 'isDelayedStart', false)),
      isLoading: false,
      isRunSeen,
    },
    finished: hasEnded ? programId : undefined,
  };
};

/**
 * These names are the same in the reply and in the state. What a reply leaves out keeps its last
 * value.
 */
const times = ['delayedHours', 'delayedMinutes', 'currentTimeHours', 'currentTimeMinutes'] as const;
const switches = ['isAroma', 'isSound', 'isBlocked'] as const;
