import {deviceInfo} from '@/shared/platform/device';
import {type Answer, type TuyaModules, tuyaBridge, type Values} from '@/shared/platform/tuya';

type Forwarded<M extends keyof TuyaModules, O extends keyof TuyaModules[M]> = {
  [K in O]: (...values: Values<TuyaModules[M][K]>) => Promise<Answer<TuyaModules[M][K]>>;
};

/** Operations that hand what they are given to one native module, and its answer back. */
export const forward = <M extends keyof TuyaModules, O extends keyof TuyaModules[M]>(
  module: M,
  ...operations: O[]
) =>
  Object.fromEntries<unknown>(
    operations.map(operation => [
      operation,
      (...values: Values<TuyaModules[M][O]>) => {
        const [place, name] = (deviceInfo.os === 'ios' && placesOnIos[String(operation)]) || [
          module,
          operation,
        ];
        return tuyaBridge.call(place, name as never, ...(values as never));
      },
    ]),
  ) as Forwarded<M, O>;

type Place = {[M in keyof TuyaModules]: [M, keyof TuyaModules[M]]}[keyof TuyaModules];

/** Pairing over Bluetooth has modules of its own there. */
const placesOnIos: Partial<Record<string, Place>> = {
  startBluetoothScan: ['TuyaBLEScannerModule', 'startBluetoothScan'],
  initBluetoothSingleModeActivator: ['TuyaBLEActivatorModule', 'initSingleBleActivator'],
  initBluetoothDualModeActivator: ['TuyaBLEActivatorModule', 'initActivator'],
  initSingleModeActivator: ['TuyaBLEActivatorModule', 'initActivator'],
};
