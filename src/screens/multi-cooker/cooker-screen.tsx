import type {ComponentType} from 'react';
import {useGetDeviceInfoMapper} from '@/entities/catalogue';
import type {LocalDevice} from '@/entities/device';
import {DeviceGone, deviceScreen} from '@/widgets/device-screen';

/** A screen of a multicooker. One whose model the catalogue does not know has no programs: there is only a way back. */
export const cookerScreen = <Props extends {device: LocalDevice}>(Connector: ComponentType<Props>) => {
  const CookerScreen = (props: Props) => {
    const models = useGetDeviceInfoMapper();
    const isUnknown = models !== null && !models[props.device.model];
    return isUnknown ? <DeviceGone /> : <Connector {...props} />;
  };
  return deviceScreen(CookerScreen);
};
