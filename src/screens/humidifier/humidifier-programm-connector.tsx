/*
 * Offers the humidifier's programs, sends the chosen one as its spray mode and returns to the
 * previous screen.
 */
import {useHumidifier} from '@/entities/humidifier';
import {HumidifierProgramm} from '@/pages/humidifier-programm';
import {getPropString} from '@/shared/lib/props';
import {useMove} from '@/shared/routes';
import type {TuyaScreenProps} from '@/widgets/device-screen';

export const HumidifierProgrammConnector = ({tuyaDeviceId}: TuyaScreenProps) => {
  const {commands, isLoading, state, propertyProgramm} = useHumidifier({tuyaDeviceId});
  const {back} = useMove();
  // Without a program nothing is sent, but the screen is left all the same.
  const choose = (program?: string) => {
    if (program) commands.spraymode(program);
    back();
  };
  // A missing range counts as one without 'cancel'.
  return (
    <HumidifierProgramm
      isLoading={isLoading}
      sprayMode={getPropString(state, 'spray_mode')}
      isNeedTransformCommand={propertyProgramm.range?.includes('cancel') ?? false}
      onChangeProgrammMode={choose}
    />
  );
};
