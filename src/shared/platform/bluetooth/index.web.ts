/*
 * Gives the browser Bluetooth through the home: requests go out as calls, and what the radio hears
 * comes back as events. An event reaches all who listen for it, so peripherals and monitors pick
 * out their own by id or transaction. Losing the home counts as the radio going off, the scan
 * failing and the appliances disconnecting. The running scan and the monitors are remembered here,
 * so that a later call can end their listening.
 */
import {endAll} from '../end-all';
import {home} from '../home-line';
import type {Advertisement, BluetoothCentral, Peripheral} from './types';

export type {AdapterState, Advertisement, BluetoothCentral, Peripheral} from './types';

let endScan: (() => void) | undefined;
/**
 * By transaction, what ends the listening of each monitor; that end also takes its entry out.
 */
const monitors = new Map<string, () => void>();

export const bluetooth: BluetoothCentral = {
  onState: listener => {
    // Without the home there is no radio.
    const tellOff = () => listener('off');
    // Asked again whenever the home is reached, since changes may have passed unheard meanwhile. A
    // call that fails reads as off.
    const report = () => home.call('adapterState').then(listener, tellOff);
    report();
    return endAll(
      home.on('adapterStateChanged', listener),
      home.on('reached', report),
      home.on('lost', tellOff),
    );
  },
  startScan: listener => {
    // The old listener hears nothing of the scan that takes its place.
    endScan?.();
    const fail = (error: Error) => {
      // Listening ends before the error is told, so the home's going afterwards is not reported as
      // a second failure.
      end();
      listener(error);
    };
    const end = endAll(
      home.on('advertised', advertisement => listener(null, peripheral(advertisement))),
      home.on('scanFailed', reason => fail(new Error(reason))),
      home.on('lost', () => fail(new Error('The home has gone'))),
    );
    endScan = end;
    home.call('startScan').catch(fail);
  },
  stopScan: () => {
    endScan?.();
    home.call('stopScan').catch(() => undefined); // a home that has gone scans no more
  },
  known: async ids => (await home.call('knownPeripherals', ids)).map(peripheral),
  cancelTransaction: transaction => {
    // Stops the listener at once, without waiting for the home. An unknown transaction has nothing
    // to end here.
    monitors.get(transaction)?.();
    home.call('cancelTransaction', transaction).catch(() => undefined); // gone with the home
  },
};
/**
 * Holds nothing but the advertisement: each request names the appliance by its id, so one made
 * from an old advertisement asks for the same appliance as a new one.
 */
const peripheral = (advertisement: Advertisement): Peripheral => {
  const {id} = advertisement;
  return {
    ...advertisement,
    address: id,
    isConnected: () => home.call('isConnected', id),
    connect: () => home.call('connect', id),
    // Resolves without asking the home; nothing needs to be fetched before `services`.
    discover: async () => undefined,
    services: () => home.call('services', id),
    characteristics: service => home.call('characteristics', id, service),
    read: (service, characteristic) => home.call('read', id, service, characteristic),
    write: (service, characteristic, value) => home.call('write', id, service, characteristic, value),
    monitor: (service, characteristic, transaction, listener) => {
      const fail = (error: Error) => {
        end();
        listener(error, '');
      };
      const end = endAll(
        home.on('notified', (to, value) => to === transaction && listener(null, value)),
        home.on('monitorFailed', (to, reason) => to === transaction && fail(new Error(reason))),
        home.on('lost', () => fail(new Error('The home has gone'))),
        () => monitors.delete(transaction),
      );
      // Noted before the call goes out, so that it can be cancelled while the home has yet to
      // answer.
      monitors.set(transaction, end);
      home.call('monitor', id, service, characteristic, transaction).catch(fail);
    },
    onDisconnected: listener =>
      endAll(
        home.on('disconnected', gone => gone === id && listener()),
        home.on('lost', listener),
      ),
    cancelConnection: () => home.call('disconnect', id),
  };
};
