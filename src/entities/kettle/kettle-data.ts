import {nameOfCode} from '@/entities/appliance';
import type {Reply} from '@/shared/ble';
import {getPropBoolean, getPropNumber} from '@/shared/lib/props';
import type {KettleCodes, KettleProgram, KettleState} from './codes';

/** What a kettle says of itself. A reply may lack any of it, which tells nothing: 0 would be an answer. */
export type KettleData = {
  state?: KettleState;
  program?: KettleProgram;
  /** The one to reach; 0 boils the water, and lets it cool. */
  temperature?: number;
  currentTemperature?: number;
  boilingDuration?: number;
  isBlocked?: boolean;
  isSound?: boolean;
  /** The water boils first, and is then kept at the temperature. */
  isHeatingWithBoiling: boolean;
};

/** Over Bluetooth and through the gateway. */
export const createKettleData = (reply: Partial<Reply>, codes: KettleCodes): KettleData => {
  const program = nameOfCode(codes.kettleProgramMap, getPropNumber(reply, 'program'));
  return {
    ...values(reply),
    state: nameOfCode(codes.kettleStateMap, getPropNumber(reply, 'state')),
    program,
    isHeatingWithBoiling: program === 'BOIL' && getPropBoolean(reply, 'isHeating', false),
  };
};

/** By `WI_FI_KETTLE_STATE`. */
const cloudStates: [KettleState, KettleProgram][] = [
  ['STANDBY', 'BOIL'],
  ['PROGRAM_EXECUTING', 'BOIL'],
  ['PROGRAM_EXECUTING', 'HEAT'],
  ['PROGRAM_EXECUTING', 'BOIL_AND_HEAT'],
];

/** From a kettle that the cloud commands. */
export const mapWiFiKettleData = (reply: Partial<Reply>): KettleData => {
  const [state, program] = cloudStates[getPropNumber(reply, 'state', -1)] ?? [];
  return {...values(reply), state, program, isHeatingWithBoiling: program === 'BOIL_AND_HEAT'};
};

const values = (reply: Partial<Reply>) => ({
  temperature: getPropNumber(reply, 'temperature'),
  currentTemperature: getPropNumber(reply, 'currentTemperature'),
  boilingDuration: getPropNumber(reply, 'boilingDuration'),
  isBlocked: getPropBoolean(reply, 'isBlocked'),
  isSound: getPropBoolean(reply, 'isSound'),
});
