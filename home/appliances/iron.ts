/*
 * Plays an iron that a phone can stop, read and put into safe mode, but not start. Its one record
 * is shared by the commands, by the hand that moves it and by the end of a connection, which
 * switches it off in safe mode.
 */
import {ironCommands} from '../cloud/catalogue/iron';
import {createUartAppliance} from './uart';

const OFF = 0;
const ON = 2;

const positions = {RIGHT: 0, UP: 1, DOWN: 2, LEFT: 3};

/** It goes on when it is moved, never by an order. */
export const createIron = (options: {address: string; model: string; pairToken: number[] | null}) => {
  const iron = {state: ON, position: positions.UP, isSafeMode: false};
  const appliance = createUartAppliance({
    ...options,
    commands: ironCommands,
    obey: {
      Stop: () => {
        iron.state = OFF;
        return undefined;
      },
      SetisSafeMode: ({isSafeMode}) => {
        iron.isSafeMode = Boolean(isSafeMode);
        return undefined;
      },
      GetFullProgram: () => iron,
    },
  });
  // Kept before Object.assign puts the new handler in its place; looked up on the appliance later,
  // it would call itself without end.
  const {disconnected} = appliance;
  return Object.assign(appliance, {
    iron,
    /** Somebody takes it in hand. */
    move: (position: keyof typeof positions) =>
      Object.assign(iron, {state: ON, position: positions[position]}),
    disconnected: () => {
      disconnected?.();
      if (iron.isSafeMode) iron.state = OFF;
    },
  });
};
