/*
 * Holds the state of an iron's page and works out the next one from each event. Readings set the
 * status and direction through the model's codes, while the safe mode switch goes through the
 * shared flip helpers, so that a late reading does not undo a fresh choice. Orders come back as
 * steps to send, with the change to make once they succeed.
 */
import {
  become,
  type Flips,
  flipSwitch,
  followLink,
  followReading,
  noFlips,
  type Reduce,
  readSwitches,
} from '@/entities/appliance';
import {getPropNumber} from '@/shared/lib/props';
import {
  getDirectionByIronPosition,
  getPageStatusByIronState,
  type IronCodes,
  type IronDirection,
  type IronPageStatus,
} from './states';

/** An iron as its page knows it. */
export type Iron = Flips & {
  status: IronPageStatus;
  direction: IronDirection;
  isSafeMode: boolean;
  /**
   * True until a reading has been taken in; link events and orders do not set it.
   */
  isLoading: boolean;
};

/** It goes on by itself when it is moved: nobody can order that. */
type IronEvent = {type: 'flip'; name: 'isSafeMode'; isOn: boolean} | {type: 'stop'};

export const newIron: Iron = {
  ...noFlips,
  status: 'NOT_AVAILABLE',
  direction: 'UP',
  isSafeMode: false,
  isLoading: true,
};

/** The rules of an iron's page. */
export const reduceIron: Reduce<Iron, IronEvent, IronCodes> = (iron, event, codes) => {
  switch (event.type) {
    case 'link':
      return {state: {...iron, ...followLink(event.state)}};
    case 'read':
      // Status and direction are worked out afresh from each reply, but the switch also depends on
      // the iron so far, since a flip may still be waiting for its answer.
      return followReading(iron, event.reading, reply => ({
        state: {
          ...iron,
          ...readSwitches(iron, reply, ['isSafeMode']),
          status: getPageStatusByIronState({...codes, state: getPropNumber(reply, 'state')}),
          direction: getDirectionByIronPosition({...codes, position: getPropNumber(reply, 'position')}),
          isLoading: false,
        },
      }));
    case 'flip':
      return flipSwitch(iron, event);
    case 'stop':
      // The page stays as it is while the order is under way: OFF is set by done, after Stop has
      // met its need for success.
      return {state: iron, steps: [{send: 'Stop', needs: 'success'}], done: become('OFF')};
  }
};
