import {useHumidifier} from '@/entities/tuya';
import {HumidifierLight} from '@/pages/humidifier-light';
import {getPropString} from '@/shared/lib/props';
import {type TuyaScreenProps, tuyaScreen} from '@/widgets/device-screen';

/** The modes of the light that are no colour. */
const OFF = '0';
const CHANGING = '1';
const STILL = '2';
const FIRST_COLOUR = '3';

const HumidifierLightConnector = ({tuyaDeviceId}: TuyaScreenProps) => {
  const {state, isLoading, commands} = useHumidifier({tuyaDeviceId});
  const workMode = getPropString(state, 'work_mode');
  const isLightingOn = /^[1-9]$/.test(workMode ?? OFF);
  const isAutoLightingOn = workMode === CHANGING;
  return (
    <HumidifierLight
      isLoading={isLoading}
      isLightingOn={isLightingOn}
      isAutoLightingOn={isAutoLightingOn}
      workMode={workMode}
      onSwitchLighting={() => commands.light(isLightingOn ? OFF : FIRST_COLOUR)}
      onSwitchAutoLighting={() => commands.light(isAutoLightingOn ? STILL : CHANGING)}
      onChangeLighting={mode => commands.light(String(mode))}
    />
  );
};

export const HumidifierLightScreen = tuyaScreen(HumidifierLightConnector);
