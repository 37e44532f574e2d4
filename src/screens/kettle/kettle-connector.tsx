import {useAppliance, useCookbook, useTrackAppliance} from '@/entities/appliance';
import type {LocalDevice} from '@/entities/device';
import {
  createKettle,
  kettlePageValues,
  reduceKettle,
  statusHeaderMap,
  updateDeviceState,
  useKettleFunctions,
  useKettleModel,
} from '@/entities/kettle';
import {useLink} from '@/entities/link';
import {FirmwareUpdateModalConnector} from '@/features/firmware-update';
import {Kettle} from '@/pages/kettle';
import {useMove} from '@/shared/routes';
import {StubTemplate} from '@/shared/ui/templates';
import {useDeviceHeaderTitle} from '@/widgets/device-header';
import type {KettleRoutes} from './routes';

/** A kettle's control page, whatever carries its commands. */
export const KettleConnector = ({device}: {device: LocalDevice}) => {
  const {id: deviceId, model, name: deviceName} = device;
  const link = useLink(device, {isControlPage: true});
  const kettleModel = useKettleModel(device, link);
  const remember = (memory: {isHeatingWithBoiling: boolean}) => updateDeviceState({deviceId, ...memory});
  const {state, tell, reconnect} = useAppliance({
    link,
    initial: createKettle(kettleModel.kind),
    reduce: reduceKettle,
    model: kettleModel,
    remember,
  });
  const {isCookbookAvailable, cmsDeviceId} = useCookbook(model);
  const functions = useKettleFunctions(device);
  const {to} = useMove<KettleRoutes>();
  useDeviceHeaderTitle(deviceName, !state.isLoading && statusHeaderMap[state.status]);
  useTrackAppliance('teapot', model);

  if (link.state === 'unsupported') return <StubTemplate title="Не поддерживается" />;
  return (
    <>
      <Kettle
        {...kettlePageValues(state, kettleModel)}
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
