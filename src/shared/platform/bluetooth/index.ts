import {BleManager, type Device, ScanMode, State} from 'react-native-ble-plx';
import {deviceInfo} from '../device';
import type {AdapterState, BluetoothCentral, Peripheral} from './types';

export type {AdapterState, Advertisement, BluetoothCentral, Peripheral} from './types';

const states: Record<State, AdapterState> = {
  [State.PoweredOn]: 'on',
  [State.PoweredOff]: 'off',
  [State.Unauthorized]: 'unauthorized',
  [State.Unsupported]: 'unsupported',
  [State.Resetting]: 'resetting',
  [State.Unknown]: 'unknown',
};

/** An iPhone would otherwise try for ever, Android for half a minute. */
const CONNECT_MS = 15_000;

let shared: BleManager | undefined;

// Made on first use: the native central asks for rights as soon as it exists.
const central = () => {
  shared ??= new BleManager();
  return shared;
};

// A scan that can't be stopped has ended already.
const stopScan = () =>
  void central()
    .stopDeviceScan()
    .catch(() => undefined);

/**
 * Before the app begins anew: the native half would go on searching, and keep the appliances that it has. Until then all
 * that is asked fails; the answer begins with a new central, should the app stay.
 */
export const endBluetooth = async () => {
  await shared?.destroy().catch(() => undefined); // ended already
  return () => {
    shared = undefined;
  };
};

export const bluetooth: BluetoothCentral = {
  onState: listener => {
    const report = (state: State) => listener(states[state]);
    const subscription = central().onStateChange(report);
    let isOver = false;
    // The library would tell it by itself, but catches nothing: all fails while the app begins anew.
    central()
      .state()
      .then(
        state => isOver || report(state),
        () => undefined,
      );
    return () => {
      isOver = true;
      subscription.remove();
    };
  },
  startScan: listener => {
    stopScan(); // the library would go on telling the old listener
    // By default Android listens for half a second in five, and misses most of a short search.
    const options = {allowDuplicates: true, scanMode: ScanMode.LowLatency};
    central()
      .startDeviceScan(null, options, (error, device) =>
        listener(error, device ? peripheral(device) : undefined),
      )
      .catch(listener);
  },
  stopScan,
  known: async ids => {
    const own = deviceInfo.os === 'ios' ? ids.filter(id => !id.includes(':')) : ids; // an iPhone refuses addresses
    return (await central().devices(own)).map(peripheral);
  },
  cancelTransaction: transaction =>
    void central()
      .cancelTransaction(transaction)
      .catch(() => undefined), // over already
};

const peripheral = (device: Device): Peripheral => ({
  id: device.id,
  address: deviceInfo.os === 'android' ? device.id : undefined,
  name: device.localName ?? device.name ?? undefined,
  manufacturerData: device.manufacturerData ?? undefined,
  isConnected: () => device.isConnected(),
  connect: async () => void (await device.connect({autoConnect: false, timeout: CONNECT_MS})),
  discover: async () => void (await device.discoverAllServicesAndCharacteristics()),
  services: async () => (await device.services()).map(service => service.uuid.toLowerCase()),
  characteristics: async service =>
    (await device.characteristicsForService(service)).map(characteristic =>
      characteristic.uuid.toLowerCase(),
    ),
  read: async (service, characteristic) =>
    (await device.readCharacteristicForService(service, characteristic)).value ?? '',
  write: async (service, characteristic, value) =>
    void (await device.writeCharacteristicWithResponseForService(service, characteristic, value)),
  monitor: (service, characteristic, transaction, listener) =>
    void device.monitorCharacteristicForService(
      service,
      characteristic,
      (error, update) => listener(error, update?.value ?? ''),
      transaction,
    ),
  onDisconnected: listener => {
    const subscription = device.onDisconnected(listener);
    return () => subscription.remove();
  },
  cancelConnection: async () => void (await device.cancelConnection()),
});
