import {type Step, saysNothing} from '@/entities/appliance';
import type {Link} from '@/entities/link';
import {setClock} from './clock';
import {CoffeeMakerSeriesEnum, getCoffeeMakerSeries} from './functions';

type DelayedStart = {
  model: string;
  /** The phone can set the machine's clock. */
  hasClock: boolean;
  hours: number;
  minutes: number;
};

/** Sets the time of day at which coffee is made. */
export const delayedStartSteps = async (
  {model, hasClock, hours, minutes}: DelayedStart,
  link: Link,
): Promise<Step[] | null> => {
  // The order carries the aroma and the sound along: they have to stay as they are.
  const program = await link.send('GetFullProgram');
  if (!program || saysNothing(program)) return null;
  const {isAroma, isSound} = program;
  const values = {delayedHours: hours, delayedMinutes: minutes, isDelayedStart: true, isAroma, isSound};
  const set: Step = {send: 'SetFullProgram', values, needs: 'success'};
  const needsStart = getCoffeeMakerSeries(model) === CoffeeMakerSeriesEnum.c720v && link.can('Start');
  return [
    // After a power cut it begins anew at midnight.
    ...(hasClock && link.can('SetCurrentTime') ? [{...setClock(new Date()), pause: 100}] : []),
    ...(needsStart ? [{...set, pause: 100}, {send: 'Start'}] : [set]),
  ];
};
