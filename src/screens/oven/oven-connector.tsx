import {useAppliance, useCookbook, useTrackAppliance} from '@/entities/appliance';
import {useFinishNotice, useRecipeProgram} from '@/entities/cooking';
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
import type {ControlPageProps} from '@/screens/gated-stack';
import type {RecipePreset} from '@/shared/api';
import {joinTime} from '@/shared/lib/time';
import {useMove} from '@/shared/routes';
import {useDeviceHeaderTitle} from '@/widgets/device-header';
import type {OvenRoutes} from './routes';
import {useOvenHeader} from './use-oven-header';

type Props = ControlPageProps & {presets?: RecipePreset};

/** An oven's control page, whatever carries its commands. */
export const OvenConnector = ({device, link, presets: recipe}: Props) => {
  const {model, name: deviceName} = device;
  const {presets, currentPreset, currentProgram, updateProgram} = useOven(device);
  const codes = useOvenParameters(device);
  const ovenModel = {...codes, can: link.can, currentPreset, currentProgram};
  const {isOvenAutoLightAvailable, isOvenLightAvailable} = useOvenFunctions(device);
  const lights = [
    ...(isOvenAutoLightAvailable ? ['GetisAutoLight'] : []),
    ...(isOvenLightAvailable ? ['GetisLight'] : []),
  ];
  const {state, tell, look, reconnect} = useAppliance({
    link,
    initial: newOven,
    reduce: reduceOven,
    model: ovenModel,
    remember: updateProgram,
    reads: ['GetFullProgram', 'GetCookingTime', ...lights],
    read: link => readOven(link, codes, lights),
  });
  const {status, remainingTimeHours, remainingTimeMinutes} = state;
  const withdrawNotice = useFinishNotice({
    device,
    run: runOfOven(state, ovenModel),
    cookingMinutes: joinTime(currentProgram.cookingTime),
    programName: currentPreset?.name,
    isLoading: state.isLoading,
  });
  useRecipeProgram({
    recipe,
    presets,
    isReady: link.can('SetProgram'),
    look,
    warmStatus: 'HEATING',
    take: (preset, recipe) => tell({type: 'takeRecipe', preset, recipe}),
    carrier: link.carrier,
  });
  const {isCookbookAvailable, cmsDeviceId} = useCookbook(model);
  const {to} = useMove<OvenRoutes>();
  useDeviceHeaderTitle(deviceName, !state.isLoading && statusHeaderMap[status]);
  useOvenHeader({
    device,
    light: isOvenLightAvailable ? getLightStatus(status, state.isLight) : 'disabled',
    onLightPress: () => tell({type: 'light'}),
  });
  useTrackAppliance('oven', model);

  return (
    <Oven
      {...state}
      timeHours={remainingTimeHours}
      timeMinutes={remainingTimeMinutes}
      delayedHours={remainingTimeHours}
      delayedMinutes={remainingTimeMinutes}
      currentProgram={currentPreset}
      programDuration={currentProgram.cookingTime}
      hasSoundNotifications={state.isSound}
      isOvenLightAvailable={isOvenLightAvailable}
      isOvenRecipesAvailable={isCookbookAvailable}
      onChangeNotifications={isOn => tell({type: 'flip', name: 'isSound', isOn})}
      onChangeAutoLight={isOn => tell({type: 'flip', name: 'isAutoLight', isOn})}
      onChangeBlock={isOn => tell({type: 'flip', name: 'isBlocked', isOn})}
      onProgramStart={() => tell({type: 'start'})}
      onProgramStop={() => withdrawNotice(tell({type: 'stop'}))}
      onReconnect={reconnect}
      onSelectProgramPress={() => {
        if (status === 'READY') to('ovenProgramSelect');
        else to('ovenProgramSettings', {isChangeMode: true});
      }}
      onTimerPress={() => to('ovenDelayTimer')}
      onRecipesPress={() => to('ovenRecipes', {deviceName, cmsDeviceId})}
    />
  );
};
