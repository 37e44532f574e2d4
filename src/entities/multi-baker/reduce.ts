import {followLink, followReading, type Reduce, readAgain} from '@/entities/appliance';
import {isAtWork, isNotRefused} from '@/entities/cooking';
import {joinTime} from '@/shared/lib/time';
import type {MultiBaker, MultiBakerEvent, MultiBakerTraits} from './multi-baker';
import type {MultiBakerProgramState} from './program';
import {takeReading} from './read';
import {programOfRecipe} from './recipe';

/** The rules of a multi-baker's control page. */
export const reduceMultiBaker: Reduce<
  MultiBaker,
  MultiBakerEvent,
  MultiBakerTraits,
  MultiBakerProgramState
> = (multiBaker, event, traits) => {
  switch (event.type) {
    case 'link':
      return {state: {...multiBaker, ...followLink(event.state)}};
    case 'read':
      return followReading(multiBaker, event.reading, reading => takeReading(multiBaker, reading, traits));

    case 'start': {
      if (isAtWork(multiBaker)) return {state: multiBaker};
      // A gateway answers before the multi-baker has the program.
      const pause = traits.carrier === 'gateway' ? 3000 : 100;
      const program = {send: 'SetFullProgram', values: fullProgram(traits), needs: isNotRefused, pause};
      return {
        state: multiBaker,
        steps: [program, start],
        // Whoever left the page meanwhile may have chosen another one.
        done: multiBaker => ({...readAgain(multiBaker), remember: toRemember(traits)}),
        failed: readAgain,
      };
    }
    case 'resume':
      return {state: multiBaker, steps: [start], done: readAgain};
    case 'stop':
      return {state: multiBaker, steps: [stop], done: readAgain};
    case 'takeRecipe':
      return {
        state: multiBaker,
        remember: programOfRecipe(event.preset, event.recipe),
        // While it keeps the last food warm, it can't be started.
        ...(multiBaker.status === 'AUTOHEAT' && {steps: [stop], done: readAgain}),
      };
  }
};

const start = {send: 'Start', needs: isNotRefused};
const stop = {send: 'Stop', needs: isNotRefused};

const toRemember = ({
  currentProgram: {cookingTime, ...program},
}: MultiBakerTraits): MultiBakerProgramState => ({...program, cookTime: cookingTime});

const fullProgram = ({currentProgram}: MultiBakerTraits) => ({
  program: currentProgram.programId,
  isHeating: currentProgram.isAutoHeating,
  /** Says that the plates are to stay cold. */
  preHeat: !currentProgram.isPreHeat,
  /** In minutes; a recipe may take more than an hour. */
  timeSet: joinTime(currentProgram.cookingTime),
  delayedHours: currentProgram.delayedHours,
  delayedMinutes: currentProgram.delayedMinutes,
});
