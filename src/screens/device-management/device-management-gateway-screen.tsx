import {useGetDeviceInfoMapper} from '@/entities/catalogue';
import {DeviceModel, useDevices, usePutDeviceManagement} from '@/entities/device';
import {GATEWAY_AVAILABLE_DEVISES} from '@/entities/device-family';
import {DeviceManagementGateway} from '@/pages/device-management-gateway';
import {type SettingsRoutes, useMove} from '@/shared/routes';

export const DeviceManagementGatewayScreen = () => {
  const {to} = useMove<SettingsRoutes>();
  const info = useGetDeviceInfoMapper();
  const devices = useDevices().filter(({model}) => GATEWAY_AVAILABLE_DEVISES.includes(model));
  const {send} = usePutDeviceManagement({
    // A failure needs no message: the tick goes back.
    meta: {isPressed: false},
    onError: (_error, {userDeviceId, managedByGateway}) => change(userDeviceId, !managedByGateway),
  });
  return (
    <DeviceManagementGateway
      deviceList={devices.map(({id, name, model, isManagedByGateway}) => ({
        id,
        title: name,
        description: info?.[model]?.longName ?? '',
        isSelected: isManagedByGateway,
      }))}
      onSelectDevice={({id, isSelected}) => {
        change(id, !isSelected);
        send({userDeviceId: id, managedByGateway: !isSelected});
      }}
      onInstructionPress={() => to('gatewayInstruction')}
    />
  );
};

const change = (id: string, isManagedByGateway: boolean) =>
  DeviceModel.changeDeviceManagement({id, isManagedByGateway});
