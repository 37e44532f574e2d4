import {useAppliance, useCookbook, useTrackAppliance} from '@/entities/appliance';
import {useFinishNotice, useRecipeProgram} from '@/entities/cooking';
import {
  newMultiBaker,
  reduceMultiBaker,
  runOfMultiBaker,
  statusHeaderMap,
  useMultiBaker,
  useMultiBakerParameters,
} from '@/entities/multi-baker';
import {MultiBaker} from '@/pages/multi-baker';
import type {ControlPageProps} from '@/screens/gated-stack';
import type {RecipePreset} from '@/shared/api';
import {joinTime} from '@/shared/lib/time';
import {useMove} from '@/shared/routes';
import {useDeviceHeaderTitle} from '@/widgets/device-header';
import type {MultiBakerRoutes} from './routes';

type Props = ControlPageProps & {presets?: RecipePreset};

/** A multi-baker's control page, whatever carries its commands. */
export const MultiBakerConnector = ({device, link, presets: recipe}: Props) => {
  const {model, name: deviceName} = device;
  const {presets, currentPreset, currentProgram, updateProgram} = useMultiBaker(device);
  const {cookingTime} = currentProgram;
  const bakerModel = {
    ...useMultiBakerParameters(device),
    carrier: link.carrier,
    currentPreset,
    currentProgram,
  };
  const {state, tell, look, reconnect} = useAppliance({
    link,
    initial: newMultiBaker,
    reduce: reduceMultiBaker,
    model: bakerModel,
    remember: updateProgram,
  });
  const {status, remainingTimeHours, remainingTimeMinutes, remainingTimeSeconds} = state;
  const withdrawNotice = useFinishNotice({
    device,
    run: runOfMultiBaker(state, bakerModel),
    cookingMinutes: joinTime(cookingTime),
    programName: currentPreset?.name,
    isLoading: state.isLoading,
  });
  useRecipeProgram({
    recipe,
    presets,
    isReady: true,
    look,
    warmStatus: 'AUTOHEAT',
    take: (preset, recipe) => tell({type: 'takeRecipe', preset, recipe}),
    carrier: link.carrier,
  });
  const {isCookbookAvailable, cmsDeviceId} = useCookbook(model);
  const {to} = useMove<MultiBakerRoutes>();
  useDeviceHeaderTitle(deviceName, !state.isLoading && statusHeaderMap[status]);
  useTrackAppliance('multibaker', model);

  const {isAutoHeating, isPreHeat} = state.running ?? currentProgram;
  return (
    <MultiBaker
      status={status}
      isLoading={state.isLoading}
      timeHours={remainingTimeHours}
      timeMinutes={remainingTimeMinutes}
      timeSeconds={remainingTimeSeconds}
      delayedHours={remainingTimeHours}
      delayedMinutes={remainingTimeMinutes}
      delayedSeconds={remainingTimeSeconds}
      nextDelay={joinTime({hours: currentProgram.delayedHours, minutes: currentProgram.delayedMinutes})}
      currentProgram={currentPreset}
      programDuration={cookingTime}
      isAutoHeating={isAutoHeating && !currentPreset?.unavailableAutoHeating}
      isPreHeat={isPreHeat && !currentPreset?.unavailablePreHeat}
      isMultiBakerRecipesAvailable={isCookbookAvailable}
      onProgramStart={() => tell({type: 'start'})}
      onProgramStop={() => withdrawNotice(tell({type: 'stop'}))}
      onResume={() => tell({type: 'resume'})}
      onReconnect={reconnect}
      onSelectProgramPress={() => {
        if (status === 'READY') to('multiBakerProgramSelect');
        else to('multiBakerProgramSettings', {isChangeMode: true});
      }}
      onTimerPress={() => to('multiBakerDelayTimer')}
      onRecipesPress={() => to('multiBakerRecipes', {deviceName, cmsDeviceId})}
    />
  );
};
