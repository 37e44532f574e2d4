import {useAppliance, useCookbook, useTrackAppliance} from '@/entities/appliance';
import {useFinishNotice, useRecipeProgram} from '@/entities/cooking';
import {
  MultiCookerSeriesEnum,
  newMultiCooker,
  reduceMultiCooker,
  runOfMultiCooker,
  statusHeaderMap,
  useMultiCookerFunctions,
  useMultiCookerModel,
} from '@/entities/multi-cooker';
import {FirmwareUpdateModalConnector} from '@/features/firmware-update';
import {MultiCooker} from '@/pages/multi-cooker';
import type {ControlPageProps} from '@/screens/gated-stack';
import type {RecipePreset} from '@/shared/api';
import {joinTime} from '@/shared/lib/time';
import {useMove} from '@/shared/routes';
import {useDeviceHeaderTitle} from '@/widgets/device-header';
import type {MultiCookerRoutes} from './routes';
import {useRadioState} from './use-radio-state';
import {useSoundOfKitchen} from './use-sound-of-kitchen';

type Props = ControlPageProps & {presets?: RecipePreset};

/** A multicooker's control page, whatever carries its commands. */
export const MultiCookerConnector = ({device, link, presets: recipe}: Props) => {
  const {model, name: deviceName} = device;
  const isViaCloud = link.carrier === 'cloud';
  const {cookerModel, remember} = useMultiCookerModel(device, link);
  const {series, presets, currentPreset, currentProgram} = cookerModel;
  const {state, tell, look, reconnect} = useAppliance({
    link,
    initial: newMultiCooker,
    reduce: reduceMultiCooker,
    model: cookerModel,
    remember,
  });
  const {cookingTime} = currentProgram;
  const withdrawNotice = useFinishNotice({
    device,
    run: runOfMultiCooker(state, cookerModel),
    cookingMinutes: joinTime(cookingTime),
    programName: currentPreset?.name,
    isLoading: state.isLoading,
  });
  useRecipeProgram({
    recipe,
    presets,
    isReady: link.can('SetFullProgram'),
    look,
    warmStatus: 'HEATING',
    take: (preset, recipe) => tell({type: 'takeRecipe', preset, recipe}),
    carrier: link.carrier,
  });
  useSoundOfKitchen(series, link, isSound => tell({type: 'hearSound', isSound}));
  const functions = useMultiCookerFunctions(device);
  const isRadioOn = useRadioState(device, link, functions.isMultiCookerRadioAvailable);
  const {isCookbookAvailable, cmsDeviceId} = useCookbook(model);
  const {to} = useMove<MultiCookerRoutes>();
  useDeviceHeaderTitle(deviceName, !state.isLoading && statusHeaderMap[state.status]);
  useTrackAppliance(isViaCloud ? undefined : 'multicooker', model);

  return (
    <>
      <MultiCooker
        {...state}
        {...functions}
        series={series}
        currentProgram={currentPreset}
        programDuration={cookingTime}
        hasSoundNotifications={state.isSound}
        isMultiCookerRadioEnabled={isRadioOn}
        isMultiCookerRecipesAvailable={isCookbookAvailable}
        isChangingWorkingProgramAvailable={isViaCloud || series !== MultiCookerSeriesEnum.p520v}
        onChangeNotifications={isOn => tell({type: 'flip', name: 'isSound', isOn})}
        onChangeBlock={isOn => tell({type: 'flip', name: 'isBlocked', isOn})}
        onProgramStart={() => tell({type: 'start'})}
        onProgramStop={() => withdrawNotice(tell({type: 'stop'}))}
        onReconnect={reconnect}
        onSelectProgramPress={() => {
          const currentCookingTime = joinTime({hours: state.timeHours, minutes: state.timeMinutes});
          if (state.status === 'READY') to('multiCookerProgramSelect');
          else to('multiCookerProgramSettings', {isChangeMode: true, currentCookingTime});
        }}
        onTimerPress={() => to('multiCookerDelayTimer')}
        onRadioPress={() => to('multiCookerRadio')}
        onRecipesPress={() => to('multiCookerRecipes', {deviceName, cmsDeviceId})}
      />
      {isViaCloud && <FirmwareUpdateModalConnector deviceId={device.id} />}
    </>
  );
};
