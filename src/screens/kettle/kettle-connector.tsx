/*
 * Ties a kettle's link to its control page. Traits drawn from the device and link shape the
 * initial state, the reducer and the values shown. Most of the page's changes go out through tell,
 * while lighting and recipes open other routes.
 */
import {useAppliance, useCookbook, useTrackAppliance} from '@/entities/appliance';
import {
  createKettle,
  kettlePageValues,
  reduceKettle,
  statusHeaderMap,
  updateDeviceState,
  useKettleFunctions,
  useKettleTraits,
} from '@/entities/kettle';
import {FirmwareUpdateModalConnector} from '@/features/firmware-update';
import {Kettle} from '@/pages/kettle';
import type {ControlPageProps} from '@/screens/gated-stack';
import {useMove} from '@/shared/routes';
import {useDeviceHeaderTitle} from '@/widgets/device-header';
import type {KettleRoutes} from './routes';

/** A kettle's control page, whatever carries its commands. */
export const KettleConnector = ({device, link}: ControlPageProps) => {
  const {id: deviceId, model, name: deviceName} = device;
  // Needed before useAppliance, since traits.kind decides the initial state.
  const traits = useKettleTraits(device, link);
  // Adds the device's id and hands the setting to updateDeviceState. Both useAppliance and the
  // heating-with-boiling switch use it, so that switch does not go through tell.
  const remember = (memory: {isHeatingWithBoiling: boolean}) => updateDeviceState({deviceId, ...memory});
  const {state, tell, reconnect} = useAppliance({
    link,
    initial: createKettle(traits.kind),
    reduce: reduceKettle,
    traits,
    remember,
  });
  // The availability flag goes to the page, and cmsDeviceId travels with the device's name to the
  // recipes route.
  const {isCookbookAvailable, cmsDeviceId} = useCookbook(model);
  const functions = useKettleFunctions(device);
  const {to} = useMove<KettleRoutes>();
  useDeviceHeaderTitle(deviceName, !state.isLoading && statusHeaderMap[state.status]);
  useTrackAppliance('teapot', model);

  // The firmware modal stands beside the page and is rendered only when the link's carrier is the
  // cloud.
  return (
    <>
      <Kettle
        {...kettlePageValues(state, traits)}
        {...functions}
        isKettleRecipesAvailable={isCookbookAvailable}
        onChangeTemperature={value => tell({type: 'setTemperature', value})}
        onSelectPreset={id => tell({type: 'selectPreset', id})}
        onChangeWaterHardness={value => tell({type: 'setHardness', value})}
        onChangeNotifications={isOn => tell({type: 'flip', name: 'isSound', isOn})}
        onChangeBlock={isOn => tell({type: 'flip', name: 'isBlocked', isOn})}
        onChangeHeatingWithBoiling={isHeatingWithBoiling => remember({isHeatingWithBoiling})}
        onProgramStart={() => tell({type: 'start'})}
        onProgramStop={() => tell({type: 'stop'})}
        onReconnect={reconnect}
        onLightSettingsPress={() => to('kettleLighting')}
        onRecipesPress={() => to('kettleRecipes', {deviceName, cmsDeviceId})}
      />
      {link.carrier === 'cloud' && <FirmwareUpdateModalConnector deviceId={deviceId} />}
    </>
  );
};
