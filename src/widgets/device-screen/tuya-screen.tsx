import type {ComponentType} from 'react';
import {type LocalDevice, useDevice} from '@/entities/device';
import {useTuyaDeviceListener} from '@/entities/tuya';

export type TuyaScreenProps = {
  /** By this the platform knows the appliance; empty for one that it does not have. */
  tuyaDeviceId: string;
  /** Null once the account no longer has it. */
  device: LocalDevice | null;
};

/**
 * `deviceScreen` for the appliances of the Tuya platform, in their own stacks and among the settings. They stay live as
 * long as the screen is there, also when no card has opened it.
 */
export const tuyaScreen = <Props extends TuyaScreenProps>(Connector: ComponentType<Props>) => {
  const TuyaScreen = ({deviceId, ...props}: Omit<Props, keyof TuyaScreenProps> & {deviceId: string}) => {
    const device = useDevice(deviceId);
    const tuyaDeviceId = device?.hardwareId ?? '';
    useTuyaDeviceListener({deviceId: tuyaDeviceId, isFocus: true});
    return <Connector {...({...props, tuyaDeviceId, device} as unknown as Props)} />;
  };
  return TuyaScreen;
};
