/*
 * Builds the app's pairing function by handing the pairing logic its real connection, UART lookup
 * and scale routine.
 */
import {bluetooth} from '@/shared/platform/bluetooth';
import {sdk} from '../central';
import {pairScales} from '../gatt/body-composition-scale';
import {uartOf} from '../uart';
import {createPairing} from './pairing';

export const pairAppliance = createPairing({
  connection: sdk.connection,
  uartOf,
  pairScales: scales => pairScales(bluetooth, scales),
});
