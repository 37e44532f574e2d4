/*
 * Feeds the multi-baker's control page. The preset and the program come from useMultiBaker and the
 * codes from useMultiBakerParameters; useCookingPage joins them with the reducer and returns the
 * state, ready page props and tell, through which commands go out. Presses on the page also lead
 * to the routes for programs, the delay timer and recipes.
 */
import {
  newMultiBaker,
  reduceMultiBaker,
  runOfMultiBaker,
  statusHeaderMap,
  useMultiBaker,
  useMultiBakerParameters,
} from '@/entities/multi-baker';
import {MultiBaker} from '@/pages/multi-baker';
import {type CookingPageProps, useCookingPage} from '@/screens/cooking';
import {joinTime} from '@/shared/lib/time';
import {useMove} from '@/shared/routes';
import type {MultiBakerRoutes} from './routes';

/** A multi-baker's control page, whatever carries its commands. */
export const MultiBakerConnector = (props: CookingPageProps) => {
  const {device, link} = props;
  const {presets, currentPreset, currentProgram, updateProgram} = useMultiBaker(device);
  const codes = useMultiBakerParameters(device);
  const {state, tell, page, isCookbookAvailable, cookbook} = useCookingPage(props, {
    initial: newMultiBaker,
    reduce: reduceMultiBaker,
    traits: {...codes, carrier: link.carrier, currentPreset, currentProgram},
    remember: updateProgram,
    presets,
    runOf: runOfMultiBaker,
    statusTexts: statusHeaderMap,
    warmStatus: 'AUTOHEAT',
    trackedAs: 'multibaker',
  });
  // One remaining time serves the page both as the cooking time and as the delay that is counting
  // down. The delay for the coming start is another matter: nextDelay is joined from the stored
  // program.
  const {remainingTimeHours, remainingTimeMinutes, remainingTimeSeconds} = state;
  // A running program wins over the stored one, so the page shows what is under way and not what
  // is set for the next start.
  const {isAutoHeating, isPreHeat} = state.running ?? currentProgram;
  const {to} = useMove<MultiBakerRoutes>();

  return (
    <MultiBaker
      {...page}
      timeHours={remainingTimeHours}
      timeMinutes={remainingTimeMinutes}
      timeSeconds={remainingTimeSeconds}
      delayedHours={remainingTimeHours}
      delayedMinutes={remainingTimeMinutes}
      delayedSeconds={remainingTimeSeconds}
      nextDelay={joinTime({hours: currentProgram.delayedHours, minutes: currentProgram.delayedMinutes})}
      isAutoHeating={isAutoHeating && !currentPreset?.unavailableAutoHeating}
      isPreHeat={isPreHeat && !currentPreset?.unavailablePreHeat}
      isMultiBakerRecipesAvailable={isCookbookAvailable}
      onResume={() => tell({type: 'resume'})}
      onSelectProgramPress={() => {
        // Another program can be chosen only in the READY status; in any other the same press
        // opens the settings in change mode.
        if (state.status === 'READY') to('multiBakerProgramSelect');
        else to('multiBakerProgramSettings', {isChangeMode: true});
      }}
      onTimerPress={() => to('multiBakerDelayTimer')}
      onRecipesPress={() => to('multiBakerRecipes', cookbook)}
    />
  );
};
