import type {ComponentType} from 'react';
import {type LocalDevice, useDevice} from '@/entities/device';
import {useMove} from '@/shared/routes';
import {Button} from '@/shared/ui/molecules';
import type {AnyRouteTable} from '@/shared/ui/stack';
import {StubTemplate} from '@/shared/ui/templates';

/**
 * Makes a screen of a connector that takes a device: the route names it by `deviceId`, and what else the route has goes
 * on to the connector. A device that the account no longer has leaves a way back.
 *
 *     ovenDelayTimer: {screen: deviceScreen(OvenDelayTimerConnector), header: 'Отсрочка старта'},
 */
export const deviceScreen = <Props extends {device: LocalDevice}>(Connector: ComponentType<Props>) => {
  const DeviceScreen = ({deviceId, ...props}: Omit<Props, 'device'> & {deviceId: string}) => {
    const device = useDevice(deviceId);
    if (!device) return <DeviceGone />;
    // With a gateway, or without it again, the page starts anew.
    return (
      <Connector key={String(device.isManagedByGateway)} {...({...props, device} as unknown as Props)} />
    );
  };
  return DeviceScreen;
};

/** Nothing can be shown of the device but a way back, past its other pages. */
export const DeviceGone = ({title = 'Ошибка подключения'}: {title?: string}) => {
  const {to} = useMove();
  return (
    <StubTemplate title={title}>
      <Button onPress={() => to('main')}>Вернуться назад</Button>
    </StubTemplate>
  );
};

/** Stands in the place of a whole stack whose device the account has no longer. */
export const goneRoutes: AnyRouteTable = {
  deviceGone: {screen: () => <DeviceGone title="Устройство отвязалось" />},
};
