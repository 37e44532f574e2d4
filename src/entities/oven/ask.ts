import {saysNothing} from '@/entities/appliance';
import type {Link} from '@/entities/link';
import type {Reply} from '@/shared/ble';
import {delay} from '@/shared/lib/delay';
import type {OvenCodes} from './codes';
import {ovenStateOf} from './read';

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
  // Only an oven that has such a light is asked for it.
  let reading: Partial<Reply> = {isAutoLight: false, ...program};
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
