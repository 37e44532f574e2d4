/*
 * Binds one oven to its control page. The presets, the current program and the parameter codes go
 * into `useCookingPage`, which gives back the `state` that the page draws, the page's own props
 * and `tell`. The switches and the lamp in the header report through that same `tell`, so their
 * events meet in `reduceOven`. The program, the delay and the recipes are chosen on other screens,
 * which are opened here by route name.
 */
import {
  getLightStatus,
  newOven,
  readOven,
  reduceOven,
  runOfOven,
  statusHeaderMap,
  useOven,
  useOvenFunctions,
  useOvenParameters,
} from '@/entities/oven';
import {Oven} from '@/pages/oven';
import {type CookingPageProps, useCookingPage} from '@/screens/cooking';
import {useMove} from '@/shared/routes';
import type {OvenRoutes} from './routes';
import {useOvenHeader} from './use-oven-header';

/** An oven's control page, whatever carries its commands. */
export const OvenConnector = (props: CookingPageProps) => {
  const {device, link} = props;
  const {presets, currentPreset, currentProgram, updateProgram} = useOven(device);
  const codes = useOvenParameters(device);
  const {isOvenAutoLightAvailable, isOvenLightAvailable} = useOvenFunctions(device);
  // An oven is asked about a lamp only if it has one: with light but no automatic light the list
  // is ['GetisLight']. The same list goes to `reads` and to `readOven`, so the two cannot drift
  // apart.
  const lights = [
    ...(isOvenAutoLightAvailable ? ['GetisAutoLight'] : []),
    ...(isOvenLightAvailable ? ['GetisLight'] : []),
  ];
  const {state, tell, page, isCookbookAvailable, cookbook} = useCookingPage(props, {
    initial: newOven,
    reduce: reduceOven,
    traits: {...codes, can: link.can, currentPreset, currentProgram},
    remember: updateProgram,
    reads: ['GetFullProgram', 'GetCookingTime', ...lights],
    read: link => readOven(link, codes, lights),
    readBriefly: link => link.send('GetFullProgram'),
    presets,
    runOf: runOfOven,
    statusTexts: statusHeaderMap,
    warmStatus: 'HEATING',
    recipeCommand: 'SetProgram',
    trackedAs: 'oven',
  });
  const {status, remainingTimeHours, remainingTimeMinutes} = state;
  const {to} = useMove<OvenRoutes>();
  // Without the light function the button is 'disabled' whatever the status says.
  useOvenHeader({
    device,
    light: isOvenLightAvailable ? getLightStatus(status, state.isLight) : 'disabled',
    onLightPress: () => tell({type: 'light'}),
  });

  // The state has one remaining time, and it fills both pairs of props: 1 hour and 20 minutes left
  // are the time and the delay alike.
  return (
    <Oven
      {...state}
      {...page}
      timeHours={remainingTimeHours}
      timeMinutes={remainingTimeMinutes}
      delayedHours={remainingTimeHours}
      delayedMinutes={remainingTimeMinutes}
      hasSoundNotifications={state.isSound}
      isOvenLightAvailable={isOvenLightAvailable}
      isOvenRecipesAvailable={isCookbookAvailable}
      onChangeNotifications={isOn => tell({type: 'flip', name: 'isSound', isOn})}
      onChangeAutoLight={isOn => tell({type: 'flip', name: 'isAutoLight', isOn})}
      onChangeBlock={isOn => tell({type: 'flip', name: 'isBlocked', isOn})}
      onSelectProgramPress={() => {
        // A new program can be picked only while the status is 'READY'. In every other status the
        // press opens the settings of the current program, in change mode.
        if (status === 'READY') to('ovenProgramSelect');
        else to('ovenProgramSettings', {isChangeMode: true});
      }}
      onTimerPress={() => to('ovenDelayTimer')}
      onRecipesPress={() => to('ovenRecipes', cookbook)}
    />
  );
};
