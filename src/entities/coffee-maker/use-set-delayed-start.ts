import {runSteps, saysNothing} from '@/entities/appliance';
import type {Link} from '@/entities/link';
import {mutationHook} from '@/shared/lib/query';
import {CoffeeMakerSeriesEnum, getCoffeeMakerSeries} from './functions';

type DelayedStart = {link: Link; model: string; hours: number; minutes: number};

/** Sets the time of day at which coffee is made. Fails when the coffee maker has not taken it. */
export const useSetDelayedStart = mutationHook({
  mutationFn: async ({link, model, hours, minutes}: DelayedStart) => {
    // The order carries the aroma and the sound along: they have to stay as they are.
    const program = await link.send('GetFullProgram');
    if (!program || saysNothing(program)) throw new Error('The coffee maker does not say how it is set');
    const {isAroma, isSound} = program;
    const values = {delayedHours: hours, delayedMinutes: minutes, isDelayedStart: true, isAroma, isSound};
    const needsStart = getCoffeeMakerSeries(model) === CoffeeMakerSeriesEnum.c720v && link.can('Start');
    const isSet = await runSteps(link, [
      {send: 'SetFullProgram', values, needs: 'success', pause: 100},
      ...(needsStart ? [{send: 'Start'}] : []),
    ]);
    if (!isSet) throw new Error('The coffee maker has not taken the delayed start');
  },
});
