/*
 * Ties the robot's Bluetooth link to its control page. The connection yields a peripheral, from
 * which the robot's status and current program are read; those, with the link itself, decide the
 * page's status and the header's text. Steering runs the other way, as a command to the robot.
 */
import {useEffect} from 'react';
import {useTrackAppliance} from '@/entities/appliance';
import type {LocalDevice} from '@/entities/device';
import {statusHeaderMap, wiperPageStatus} from '@/entities/wiper';
import {Wiper} from '@/pages/wiper';
import {useGattConnection} from '@/shared/ble';
import {useGattWiper} from '@/shared/ble/gatt';
import {Snack} from '@/shared/lib/snack';
import {useDeviceHeaderTitle} from '@/widgets/device-header';
import {useSteering} from './use-steering';

/** A window robot's control page. The robot tells by itself what it does; the page shows nothing that it has not told. */
export const WiperConnector = ({device}: {device: LocalDevice}) => {
  const {model, name} = device;
  const {peripheral, isConnecting, reconnect, keep} = useGattConnection(device);
  const {deviceStatus, currentProgram, sendCommand} = useGattWiper(peripheral);
  // keep() is called as soon as the command is issued, and what it returns runs once the command
  // settles, whether it succeeded or failed.
  const steer = useSteering(program => sendCommand(program).finally(keep()));
  const status = wiperPageStatus({isConnected: peripheral !== null, deviceStatus, currentProgram});
  useDeviceHeaderTitle(name, statusHeaderMap[status]);
  useTrackAppliance('robotWiper', model);

  // Keyed on the status alone, so a render that leaves it unchanged shows no second message.
  useEffect(() => {
    if (deviceStatus !== 'ON')
      Snack.info({message: troubles[deviceStatus], duration: 20_000, closable: true});
  }, [deviceStatus]);

  return (
    <Wiper
      status={status}
      direction={currentProgram}
      isLoading={isConnecting}
      onChangeDirection={steer}
      onProgramStop={() => steer('PAUSE')}
      onReconnect={reconnect}
    />
  );
};

/**
 * The effect reads this only after the module has loaded, so it can stand below the component.
 */
const troubles = {
  POWER_LOSS: 'Потеря питания. Проверьте робота, чтобы возобновить программу.',
  NO_SURFACE: 'Робот не прикреплен к поверхности.',
};
