/*
 * Ties the command names that a kettle understands to the functions that do the same through the
 * cloud, one for reading and the others for orders.
 */
import type {CloudCommands} from '@/entities/link';
import {
  readKettleState,
  setKettleSound,
  setOtherParameters,
  setWarmTemperature,
  startBoil,
  stopKettle,
} from '@/entities/wifi-commands';

/** How the cloud is asked to command a Wi-Fi kettle. */
export const kettleCloudCommands: CloudCommands = {
  reads: {GetFullProgram: readKettleState},
  orders: {
    StartBoil: startBoil,
    SetTemperature: setWarmTemperature,
    Stop: stopKettle,
    SetisSound: setKettleSound,
    // Renamed on the way: `isBlocked` goes out as `lock`.
    SetisBlocked: ({userDeviceId, isBlocked}: {userDeviceId: string; isBlocked: boolean}) =>
      setOtherParameters({userDeviceId, lock: isBlocked}),
  },
};
