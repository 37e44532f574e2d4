/*
 * Stands in for the radio in tests, in two halves: `central` and `peripheral` are what the code
 * under test receives, and the other members let a test cause events and look at what happened.
 * Both halves share variables in a closure, so an event reaches whichever listener is registered
 * at that moment. Listeners are called synchronously, which leaves the order of events to the
 * test.
 */
import type {AdapterState, BluetoothCentral, Peripheral} from '@/shared/platform/bluetooth';
import {base64ToBytes, bytesToBase64} from './base64';
import {
  NORDIC_UART_SERVICE_UUID,
  UART_RX_CHARACTERISTIC_UUID,
  UART_TX_CHARACTERISTIC_UUID,
} from './uart/uart-service';

type Listener = Parameters<BluetoothCentral['startScan']>[0];

/** A central for tests: what it hears and what becomes of its connections is up to the test. */
export const createFakeCentral = () => {
  // There is one scan at a time: a second start replaces the listener of the first.
  let scan: Listener | undefined;
  let tellState: ((state: AdapterState) => void) | undefined;
  const known: Peripheral[] = [];
  // Cancelling is only recorded. The monitor stays registered, so the code under test must itself
  // ignore frames that come after it has cancelled.
  const cancelled: string[] = [];
  const central: BluetoothCentral = {
    onState: listener => {
      tellState = listener;
      // A new listener hears the state at once, before `onState` has returned.
      listener('on');
      return () => {
        tellState = undefined;
      };
    },
    startScan: listener => {
      scan = listener;
    },
    stopScan: () => {
      scan = undefined;
    },
    known: async ids => known.filter(({id}) => ids.includes(id)),
    cancelTransaction: transaction => void cancelled.push(transaction),
  };
  return {
    central,
    known,
    cancelled,
    isScanning: () => scan !== undefined,
    advertise: (...peripherals: Peripheral[]) => {
      // The listener is looked up for each peripheral, so one that stops the scan at the first
      // hears nothing of the rest.
      for (const peripheral of peripherals) scan?.(null, peripheral);
    },
    failScan: () => scan?.(new Error('The radio is off')),
    isWatched: () => tellState !== undefined,
    changeState: (state: AdapterState) => tellState?.(state),
  };
};

type Options = Partial<Pick<Peripheral, 'id' | 'name' | 'manufacturerData'>> & {
  services?: Record<string, string[]>;
};

/** An appliance whose answers the test gives: `written` holds what it was told. */
export const createFakePeripheral = ({
  id = 'AA:00:00:00:00:01',
  services = {[NORDIC_UART_SERVICE_UUID]: [UART_RX_CHARACTERISTIC_UUID, UART_TX_CHARACTERISTIC_UUID]},
  ...options
}: Options = {}) => {
  let isConnected = false;
  const disconnected = new Set<() => void>();
  const monitors: {characteristic: string; listener: Parameters<Peripheral['monitor']>[3]}[] = [];
  const written: number[][] = [];
  const fake = {
    written,
    /** What the appliance does with a request. */
    obey: (_request: number[]): void | Promise<void> => undefined,
    notify: (...bytes: number[]) => fake.notifyFrom(UART_TX_CHARACTERISTIC_UUID, bytes),
    notifyFrom: (from: string, bytes: number[]) => {
      for (const {characteristic, listener} of [...monitors])
        if (characteristic === from) listener(null, bytesToBase64(bytes));
    },
    // Emptying the list first means that a monitor fails once and hears no later frame. The
    // connection itself still counts as standing.
    failMonitors: () => {
      for (const {listener} of monitors.splice(0)) listener(new Error('Gone'), '');
    },
    isConnected: () => isConnected,
    // The flag falls before anyone is told, so a listener that asks finds the appliance
    // disconnected. The copy lets listeners unsubscribe while they are being told.
    drop: () => {
      isConnected = false;
      monitors.length = 0;
      for (const tell of [...disconnected]) tell();
    },
  };
  const peripheral: Peripheral = {
    id,
    address: id,
    ...options,
    isConnected: async () => isConnected,
    connect: async () => {
      isConnected = true;
    },
    discover: async () => undefined,
    services: async () => Object.keys(services),
    characteristics: async service => services[service] ?? [],
    read: async () => '',
    write: async (_service, _characteristic, value) => {
      // Recorded before the appliance obeys, so a write that `obey` rejects is still in `written`.
      written.push([...base64ToBytes(value)]);
      await fake.obey([...base64ToBytes(value)]);
    },
    monitor: (_service, characteristic, _transaction, listener) =>
      void monitors.push({characteristic, listener}),
    onDisconnected: listener => {
      disconnected.add(listener);
      return () => void disconnected.delete(listener);
    },
    cancelConnection: async () => fake.drop(),
  };
  // This extends `fake` itself rather than a copy, so a test that replaces `obey` on the result
  // changes what `write` calls.
  return Object.assign(fake, {peripheral});
};

export type FakePeripheral = ReturnType<typeof createFakePeripheral>;
