import type {Peripheral} from '@/shared/platform/bluetooth';
import {abandoned} from './look-up';
import type {BleScanner} from './scanner';
import {createSharedRun} from './shared-run';

type Scanner = Pick<
  BleScanner,
  'getDevice' | 'getKnownDevice' | 'endLookUp' | 'passBy' | 'doubt' | 'stopUnheardScan'
>;

type Options = {
  onFound?: () => void;
  /** How long to look for the appliance, in ms. */
  timeout?: number;
};

/** Connects and disconnects appliances. The last wish counts, also when it comes while the one before is under way. */
export const createBleConnection = (scanner: Scanner) => {
  const shareOpening = createSharedRun<Peripheral>();
  const shareClosing = createSharedRun<boolean>();
  const unwanted = new Set<string>();
  const opened = new Map<string, Peripheral>();

  const open = async (macAddress: string, model: string, {onFound, timeout}: Options) => {
    await shareClosing.running(macAddress);
    if (unwanted.has(macAddress)) throw abandoned;
    const peripheral = await scanner.getDevice(macAddress, model, timeout);
    if (unwanted.has(macAddress)) throw abandoned;
    onFound?.();
    if (!(await peripheral.isConnected())) {
      scanner.stopUnheardScan();
      await peripheral.connect().catch(error => {
        scanner.doubt(macAddress);
        throw error;
      });
    }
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
    options: Options = {},
  ): Promise<Peripheral> => {
    unwanted.delete(macAddress);
    try {
      return await shareOpening(macAddress, () => open(macAddress, model, options));
    } catch (error) {
      // Wanted again just as it was given up.
      if (error === abandoned && !unwanted.has(macAddress)) return openConnect(macAddress, model, options);
      throw error;
    }
  };

  return {
    /** Resolves with the connected peripheral, its services discovered. */
    openConnect,
    /** Whether the appliance is disconnected now. Never rejects. */
    closeConnect: (macAddress: string, model: string) => {
      unwanted.add(macAddress);
      scanner.endLookUp(macAddress);
      return shareClosing(macAddress, () => close(macAddress, model).catch(() => false));
    },
    passBy: scanner.passBy,
  };
};

export type BleConnection = ReturnType<typeof createBleConnection>;
