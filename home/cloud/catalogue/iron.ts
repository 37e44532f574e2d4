/*
 * Lists the packets of the irons, whose program here is read but not set.
 */
import {byte, command, done, flag} from './layout';

export const ironCommands = [
  command(3, 'Start', {}, done),
  command(4, 'Stop', {}, done),
  command(6, 'GetFullProgram', {}, {state: byte, position: byte, isSafeMode: flag}),
  command(34, 'SetisSafeMode', {isSafeMode: flag}, done),
];
