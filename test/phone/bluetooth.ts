/*
 * Answers the app's Bluetooth calls from the radio that `createBluetooth` makes of the world.
 * Calls go down through `calls`; what the radio tells comes back through `hear`, which turns it
 * into device events for the library. `monitors` ties the two together: a subscription leaves its
 * place and its reject function there, and later notifications and failures find them by
 * transaction.
 */
import {createBluetooth} from '../../home/radio/bluetooth';
import type {World} from '../../home/world';
import type {Emit} from './start-phone';

type Heard = {id: string; name: string; manufacturerData?: string};

/** The native half of react-native-ble-plx, in front of the home's radio. */
export const playBluetooth = (world: World, emit: Emit) => {
  // `hear` is declared further down, so the radio may call back only once this function has got
  // past it. An event without an entry there is dropped.
  const {calls, stop} = createBluetooth(world, (event, ...values) => hear[event]?.(...(values as never[])));
  /** By transaction. */
  const monitors = new Map<unknown, {place: object; fail: (error: Error) => void}>();

  const hear: Record<string, (...values: never[]) => void> = {
    advertised: (heard: Heard) => emit('ScanEvent', [null, heard]),
    disconnected: (id: string) => emit('DisconnectionEvent', [null, {id}]),
    notified: (transaction: string, value: string) =>
      emit('ReadEvent', [null, {...monitors.get(transaction)?.place, value}, transaction]),
    monitorFailed: (transaction: string, reason: string) =>
      monitors.get(transaction)?.fail(failure(reason === 'Cancelled' ? 2 : 201, reason)),
  };
  const characteristic = (deviceID: string, serviceUUID: string, uuid: string) => ({
    deviceID,
    serviceUUID,
    uuid,
  });

  const BlePlx = {
    ...Object.fromEntries(events.map(name => [name, name])),
    state: async () => 'PoweredOn',
    startDeviceScan: async () => calls.startScan(),
    stopDeviceScan: async () => calls.stopScan(),
    devices: async (ids: string[]) => calls.knownPeripherals(ids),
    isDeviceConnected: async (id: string) => calls.isConnected(id),
    connectToDevice: async (id: string) => {
      calls.connect(id);
      return {id};
    },
    cancelDeviceConnection: async (id: string) => {
      calls.disconnect(id);
      return {id};
    },
    discoverAllServicesAndCharacteristicsForDevice: async (id: string) => ({id}),
    servicesForDevice: async (deviceID: string) => calls.services(deviceID).map(uuid => ({deviceID, uuid})),
    characteristicsForDevice: async (id: string, service: string) =>
      calls.characteristics(id, service).map(uuid => characteristic(id, service, uuid)),
    readCharacteristicForDevice: async (...place: [string, string, string]) => ({
      ...characteristic(...place),
      value: calls.read(...place),
    }),
    writeCharacteristicForDevice: async (id: string, service: string, uuid: string, value: string) => {
      calls.write(id, service, uuid, value);
      return characteristic(id, service, uuid);
    },
    // This promise never resolves. Values travel as `ReadEvent`, and it settles only by rejection,
    // when the radio tells `monitorFailed`.
    monitorCharacteristicForDevice: (id: string, service: string, uuid: string, transaction: string) =>
      new Promise((_, fail) => {
        // Noted before the radio is asked, so that a value or a failure told at once already finds
        // its entry.
        monitors.set(transaction, {place: characteristic(id, service, uuid), fail});
        calls.monitor(id, service, uuid, transaction);
      }),
    cancelTransaction: async (transaction: string) => calls.cancelTransaction(transaction),
  };
  return {modules: {BlePlx}, stop};
};

/**
 * Each name is its own value in the module, so what the library looks up there is the very name
 * that `emit` uses.
 */
const events = ['ScanEvent', 'ReadEvent', 'StateChangeEvent', 'RestoreStateEvent', 'DisconnectionEvent'];

/** The library reads its errors from their messages. */
const failure = (errorCode: number, reason: string) => new Error(JSON.stringify({errorCode, reason}));
