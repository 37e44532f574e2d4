import type {Peripheral} from '@/shared/platform/bluetooth';
import type {BleScanner} from './scanner';
import {createSharedRun} from './shared-run';

const abandoned = new Error('Nobody wants the connection any more');

type Scanner = Pick<BleScanner, 'getDevice' | 'getKnownDevice'>;

/** Connects and disconnects appliances. The last wish counts, also when it comes while the one before is under way. */
export const createBleConnection = (scanner: Scanner) => {
  const shareOpening = createSharedRun<Peripheral>();
  const shareClosing = createSharedRun<boolean>();
  const unwanted = new Set<string>();
  const opened = new Map<string, Peripheral>();

  const open = async (macAddress: string, model: string, onFound?: () => void) => {
    await shareClosing.running(macAddress);
    const peripheral = await scanner.getDevice(macAddress, model);
    if (unwanted.has(macAddress)) throw abandoned;
    onFound?.();
    if (!(await peripheral.isConnected())) await peripheral.connect();
    opened.set(macAddress, peripheral);
    await peripheral.discover();
    return peripheral;
  };

  const close = async (macAddress: string, model: string) => {
    await shareOpening.running(macAddress)?.catch(() => undefined); // nothing was opened, nothing to close
    if (!unwanted.has(macAddress)) return true;
    const peripheral = opened.get(macAddress) ?? (await scanner.getKnownDevice(macAddress, model));
    if (await peripheral?.isConnected()) await peripheral?.cancelConnection();
    return true;
  };

  const openConnect = async (
    macAddress: string,
    model: string,
    onFound?: () => void,
  ): Promise<Peripheral> => {
    unwanted.delete(macAddress);
    try {
      return await shareOpening(macAddress, () => open(macAddress, model, onFound));
    } catch (error) {
      // Wanted again just as it was given up.
      if (error === abandoned && !unwanted.has(macAddress)) return openConnect(macAddress, model, onFound);
      throw error;
    }
  };

  return {
    /** Resolves with the connected peripheral, its services discovered. */
    openConnect,
    /** Whether the appliance is disconnected now. Never rejects. */
    closeConnect: (macAddress: string, model: string) => {
      unwanted.add(macAddress);
      return shareClosing(macAddress, () => close(macAddress, model).catch(() => false));
    },
  };
};

export type BleConnection = ReturnType<typeof createBleConnection>;
