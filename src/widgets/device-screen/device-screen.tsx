import type {ComponentType} from 'react';
import {type LocalDevice, useDevice} from '@/entities/device';
import {useMove} from '@/shared/routes';
import {Button} from '@/shared/ui/molecules';
import {StubTemplate, type StubTemplateProps} from '@/shared/ui/templates';

/**
 * Makes a screen of a connector that takes a device: the route names it by `deviceId`, and what else the route has goes
 * on to the connector. A device that the account no longer has leaves a way back, on the background that the screens have.
 *
 *     ovenDelayTimer: {screen: deviceScreen(OvenDelayTimerConnector), header: 'Отсрочка старта'},
 */
export const deviceScreen = <Props extends {device: LocalDevice}>(
  Connector: ComponentType<Props>,
  background?: StubTemplateProps['variant'],
) => {
  const DeviceScreen = ({deviceId, ...props}: Omit<Props, 'device'> & {deviceId: string}) => {
    const device = useDevice(deviceId);
    if (!device) return <DeviceGone background={background} />;
    // With a gateway, or without it again, the page starts anew.
    return (
      <Connector key={String(device.isManagedByGateway)} {...({...props, device} as unknown as Props)} />
    );
  };
  return DeviceScreen;
};

type GoneProps = {title?: string; background?: StubTemplateProps['variant']};

/** Nothing can be shown of the device but a way back. */
export const DeviceGone = ({title = 'Ошибка подключения', background}: GoneProps) => {
  const {back} = useMove();
  return (
    <StubTemplate title={title} variant={background}>
      <Button onPress={back}>Вернуться назад</Button>
    </StubTemplate>
  );
};
