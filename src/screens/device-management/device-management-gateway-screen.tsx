/*
 * Lists the user's devices that a gateway can control and switches that control on or off for
 * each. A press sends the opposite of the tick shown, and the tick follows the request while it is
 * under way, then the device's own record.
 */
import {useGetDeviceInfoMapper} from '@/entities/catalogue';
import {useDevices, useManagementUnderWay, usePutDeviceManagement} from '@/entities/device';
import {GATEWAY_AVAILABLE_DEVISES} from '@/entities/device-family';
import {DeviceManagementGateway} from '@/pages/device-management-gateway';
import {type SettingsRoutes, useMove} from '@/shared/routes';

export const DeviceManagementGatewayScreen = () => {
  const {to} = useMove<SettingsRoutes>();
  const info = useGetDeviceInfoMapper();
  const devices = useDevices().filter(({model}) => GATEWAY_AVAILABLE_DEVISES.includes(model));
  const {send} = usePutDeviceManagement({meta: {isPressed: false}}); // a failure needs no message: the tick goes back
  // A pending false must win over a stored true, which ?? allows and || would not: a device being
  // switched off shows no tick at once.
  const underWay = useManagementUnderWay();
  return (
    <DeviceManagementGateway
      deviceList={devices.map(({id, name, model, isManagedByGateway}) => ({
        id,
        title: name,
        description: info?.[model]?.longName ?? '',
        isSelected: underWay(id) ?? isManagedByGateway,
      }))}
      onSelectDevice={({id, isSelected}) => send({userDeviceId: id, managedByGateway: !isSelected})}
      onInstructionPress={() => to('gatewayInstruction')}
    />
  );
};
