/*
 * Builds the multicooker's home page from one appliance state. useCookingPage runs
 * reduceMultiCooker with the traits and returns the state, the tell function and further page
 * props; the switches and the sound reading go in through tell, while presses on program, timer,
 * radio and recipes move to other screens. The carrier of the link decides the rest: over the
 * cloud trackedAs stays undefined and the firmware modal is mounted.
 */
import {
  factsOf,
  newMultiCooker,
  reduceMultiCooker,
  runOfMultiCooker,
  statusHeaderMap,
  useMultiCookerFunctions,
  useMultiCookerTraits,
} from '@/entities/multi-cooker';
import {FirmwareUpdateModalConnector} from '@/features/firmware-update';
import {MultiCooker} from '@/pages/multi-cooker';
import {type CookingPageProps, useCookingPage} from '@/screens/cooking';
import {joinTime} from '@/shared/lib/time';
import {useMove} from '@/shared/routes';
import type {MultiCookerRoutes} from './routes';
import {useRadioState} from './use-radio-state';
import {useSoundOfKitchen} from './use-sound-of-kitchen';

/** A multicooker's control page, whatever carries its commands. */
export const MultiCookerConnector = (props: CookingPageProps) => {
  const {device, link} = props;
  const isViaCloud = link.carrier === 'cloud';
  const {traits, remember} = useMultiCookerTraits(device, link);
  const {series, presets} = traits;
  const {state, tell, page, isCookbookAvailable, cookbook} = useCookingPage(props, {
    initial: newMultiCooker,
    reduce: reduceMultiCooker,
    traits,
    remember,
    presets,
    runOf: runOfMultiCooker,
    statusTexts: statusHeaderMap,
    warmStatus: 'HEATING',
    recipeCommand: 'SetFullProgram',
    trackedAs: isViaCloud ? undefined : 'multicooker',
  });
  // What the appliance reports goes in as hearSound and what the user switches as flip, so the
  // reducer can tell a reading from an order.
  useSoundOfKitchen(series, link, isSound => tell({type: 'hearSound', isSound}));
  const functions = useMultiCookerFunctions(device);
  const isRadioOn = useRadioState(device, link, functions.isMultiCookerRadioAvailable);
  const {to} = useMove<MultiCookerRoutes>();

  return (
    <>
      <MultiCooker
        {...state}
        {...page}
        {...functions}
        series={series}
        hasSoundNotifications={state.isSound}
        isMultiCookerRadioEnabled={isRadioOn}
        isMultiCookerRecipesAvailable={isCookbookAvailable}
        isChangingWorkingProgramAvailable={isViaCloud || !factsOf(series).isFixedAtWork}
        onChangeNotifications={isOn => tell({type: 'flip', name: 'isSound', isOn})}
        onChangeBlock={isOn => tell({type: 'flip', name: 'isBlocked', isOn})}
        onSelectProgramPress={() => {
          // Hours and minutes become one count of minutes, so 1 hour 20 minutes is passed as 80.
          const currentCookingTime = joinTime({hours: state.timeHours, minutes: state.timeMinutes});
          // Only in READY can another program be chosen; in any other status the press opens the
          // settings of the current one in change mode.
          if (state.status === 'READY') to('multiCookerProgramSelect');
          else to('multiCookerProgramSettings', {isChangeMode: true, currentCookingTime});
        }}
        onTimerPress={() => to('multiCookerDelayTimer')}
        onRadioPress={() => to('multiCookerRadio')}
        onRecipesPress={() => to('multiCookerRecipes', cookbook)}
      />
      {isViaCloud && <FirmwareUpdateModalConnector deviceId={device.id} />}
    </>
  );
};
