/*
 * Sends framed commands over the Nordic UART service and matches each notification to the request
 * it answers. Monitoring must be started before anything is sent. Sends share one package counter
 * and one set of waiting requests; a request leaves the set by its reply, a timeout, a failed
 * write or the end of monitoring.
 */
import type {BluetoothCentral, Peripheral} from '@/shared/platform/bluetooth';
import {base64ToBytes} from '../base64';
import type {CommandPacket} from '../packets';
import {createTransactionId} from '../transaction-id';
import {
  NORDIC_UART_SERVICE_UUID,
  UART_RX_CHARACTERISTIC_UUID,
  UART_TX_CHARACTERISTIC_UUID,
} from './uart-service';

const REPLY_MS = 3000;
const HEADER_SIZE = 3;

type Waiting = {request: Uint8Array; settle(reply: Uint8Array | null): void};

/** The commands' way to a connected appliance and back. Several may be under way; each gets its own reply. */
export const createService = (
  peripheral: Pick<Peripheral, 'monitor' | 'write'>,
  central: Pick<BluetoothCentral, 'cancelTransaction'>,
  onStop = () => {},
) => {
  const waiting = new Set<Waiting>();
  let transaction: string | undefined;
  let packageId = 0;

  // A notification that matches no waiting request is dropped.
  const hear = (reply: Uint8Array) =>
    [...waiting].find(({request}) => isReplyTo(request, reply))?.settle(reply);

  const stopMonitoring = () => {
    if (!transaction) return;
    central.cancelTransaction(transaction);
    transaction = undefined;
    // Goes over a copy, since each settle deletes its entry from the set.
    for (const {settle} of [...waiting]) settle(null);
    onStop();
  };

  const exchange = (request: string) =>
    new Promise<Uint8Array | null>(resolve => {
      let timer: ReturnType<typeof setTimeout>;
      const entry: Waiting = {
        request: base64ToBytes(request),
        settle: reply => {
          clearTimeout(timer);
          waiting.delete(entry);
          resolve(reply);
        },
      };
      // Registered before the write, because the reply may arrive before the write is confirmed.
      waiting.add(entry);
      peripheral.write(NORDIC_UART_SERVICE_UUID, UART_RX_CHARACTERISTIC_UUID, request).then(
        () => {
          // An entry settled in the meantime gets no timer, as nothing would clear it any more.
          if (waiting.has(entry)) timer = setTimeout(entry.settle, REPLY_MS, null);
        },
        () => entry.settle(null),
      );
    });

  return {
    startMonitoring: () => {
      if (transaction) return;
      const own = createTransactionId();
      transaction = own;
      peripheral.monitor(NORDIC_UART_SERVICE_UUID, UART_TX_CHARACTERISTIC_UUID, own, (error, value) => {
        // A late callback of an ended subscription must not stop the one that followed it.
        if (own !== transaction) return;
        if (error) stopMonitoring();
        else hear(base64ToBytes(value));
      });
    },
    stopMonitoring,

    /** Rejects when the appliance can't be told, or does not answer in time. */
    sendCommand: async <Reply>({createPackage, responseScheme}: CommandPacket<Reply>) => {
      if (!transaction) throw new Error('Nobody listens to the appliance');
      const request = createPackage(packageId);
      // Moves on before the first await, so sends under way together get different ids.
      packageId = (packageId + 1) % 256;
      const reply = await exchange(request);
      const values = reply && responseScheme.read(reply);
      if (!values) throw new Error('The appliance did not answer');
      return values;
    },
  };
};

/** A reply begins like its request: start, package id, command id. */
function isReplyTo(request: Uint8Array, reply: Uint8Array) {
  // Without the length check an empty notification would match any request, as `every` is true for
  // no bytes.
  return (
    reply.length >= HEADER_SIZE && reply.subarray(0, HEADER_SIZE).every((byte, i) => byte === request[i])
  );
}
