/*
 * Shows the humidifier's lighting and switches it. Everything rests on work_mode: readLight
 * derives from it both the two flags and the values that the switches send next.
 */
import {readLight, useHumidifier} from '@/entities/humidifier';
import {HumidifierLight} from '@/pages/humidifier-light';
import {getPropString} from '@/shared/lib/props';
import {type TuyaScreenProps, tuyaScreen} from '@/widgets/device-screen';

const HumidifierLightConnector = ({tuyaDeviceId}: TuyaScreenProps) => {
  const {state, isLoading, commands} = useHumidifier({tuyaDeviceId});
  const workMode = getPropString(state, 'work_mode');
  const {isLightingOn, isAutoLightingOn, flipped, autoFlipped} = readLight(workMode);
  return (
    <HumidifierLight
      {...{isLoading, isLightingOn, isAutoLightingOn, workMode}}
      onSwitchLighting={() => commands.light(flipped)}
      onSwitchAutoLighting={() => commands.light(autoFlipped)}
      onChangeLighting={mode => commands.light(String(mode))}
    />
  );
};

/**
 * Already wrapped, so a route table can take it directly; the device settings load it by this name
 * too.
 */
export const HumidifierLightScreen = tuyaScreen(HumidifierLightConnector);
