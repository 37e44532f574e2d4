import {type BluetoothCentral, bluetooth} from '@/shared/platform/bluetooth';
import {createBleState} from './adapter-state';
import {createBleConnection} from './connection';
import {createBleScanner} from './scanner';

export const createSDK = (central: BluetoothCentral) => {
  const scanner = createBleScanner(central);
  const state = createBleState(central, scanner.doubtAll);
  return {central, scanner, state, connection: createBleConnection(scanner)};
};

/** The phone's one central, and what all who use Bluetooth share of it. */
export const sdk = createSDK(bluetooth);
