import {nameOfCode, saysNothing} from '@/entities/appliance';
import type {Link} from '@/entities/link';
import type {Reply} from '@/shared/ble';
import {delay} from '@/shared/lib/delay';
import {getPropBoolean, getPropNumber} from '@/shared/lib/props';
import {joinTime, splitTime} from '@/shared/lib/time';
import {getHeatTypeByHeaterPosition, type OvenCodes} from './codes';
import type {OvenProgramState} from './use-oven';

/** The oven drops a question that comes sooner after its last answer. */
const PAUSE_MS = 100;

/** Asks for the program, and by `further` commands for more, one after the other. */
export const readOven = async (
  link: Link,
  codes: OvenCodes,
  further: string[] = [],
): Promise<Partial<Reply> | null> => {
  const program = await link.send('GetFullProgram');
  if (!program || saysNothing(program)) return program;
  let reading = program;
  for (const command of further) {
    await delay(PAUSE_MS);
    const answer = await link.send(command);
    if (!answer) return null;
    reading = {...reading, ...answer};
  }
  const state = ovenStateOf(reading, codes);
  if (state === 'STANDBY' || state === 'WORKING' || state === 'HEAT') return reading;
  await delay(PAUSE_MS);
  const {timeHours, timeMinutes} = (await link.send('GetCookingTime')) ?? {};
  return {...reading, cookTimeHours: timeHours, cookTimeMinutes: timeMinutes};
};

export const ovenStateOf = (reading: Partial<Reply>, {ovenStateMap}: OvenCodes) =>
  nameOfCode(ovenStateMap, getPropNumber(reading, 'state'));

/** What a reading tells of the program. What the oven has not told is left out, so that it stays as it was. */
export const programOf = (reading: Partial<Reply>, codes: OvenCodes): OvenProgramState => {
  const isWorking = ovenStateOf(reading, codes) === 'WORKING';
  const workingTime = isWorking ? timeOf(reading, 'time') : undefined;
  const heaterPosition = getPropNumber(reading, 'heaterPosition');
  const program: OvenProgramState = {
    programId: getPropNumber(reading, 'program'),
    temperature: getPropNumber(reading, 'temperature'),
    cookTime: isWorking ? sumOf(workingTime, timeOf(reading, 'remainingTime')) : timeOf(reading, 'cookTime'),
    workingTime,
    heatType:
      heaterPosition === undefined ? undefined : getHeatTypeByHeaterPosition({heaterPosition, ...codes}),
    isGrill: getPropBoolean(reading, 'isGrill'),
    isConvection: getPropBoolean(reading, 'isConvection'),
    isAutoHeating: getPropBoolean(reading, 'isHeating'),
  };
  return Object.fromEntries(Object.entries(program).filter(field => field[1] !== undefined));
};

type Time = OvenProgramState['cookTime'];

const timeOf = (reading: Partial<Reply>, name: string): Time => {
  const hours = getPropNumber(reading, `${name}Hours`);
  const minutes = getPropNumber(reading, `${name}Minutes`);
  return hours === undefined || minutes === undefined ? undefined : {hours, minutes};
};

const sumOf = (one: Time, other: Time) => one && other && splitTime(joinTime(one) + joinTime(other));
