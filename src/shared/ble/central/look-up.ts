import {startPatience} from '@/shared/lib/while-in-front';
import type {BluetoothCentral, Peripheral} from '@/shared/platform/bluetooth';
import {getDeviceMacAddressAndVersion} from '../advertisement';
import {recognise, type Wanted} from './recognise';
import type {Scan} from './scan';
import {createSharedRun} from './shared-run';

const GIVE_UP_MS = 15_000;
/** How long an appliance that only fits by its name waits for one that fits by its address. */
const NAME_MS = 500;

export const abandoned = new Error('Nobody wants the appliance any more');

/** Finds one appliance among the peripherals that the central knows or hears. */
export const createLookUp = (central: BluetoothCentral, scan: Scan) => {
  /** The address of every peripheral found so far; null where it stays hidden. */
  const seen = new Map<string, string | null>();
  const share = createSharedRun<Peripheral>();
  /** What ends each look-up, by the address that it looks for. */
  const endings = new Map<string, AbortController>();
  /** By the address of an appliance: peripherals of the same name that have turned out to be others. */
  const strangers = new Map<string, Set<string>>();
  /** Addresses whose peripheral could not be connected. The central may know it by an address that it has no longer. */
  const doubted = new Set<string>();

  const remember = (peripheral: Peripheral) => {
    // An iPhone's known peripherals come without their advertisement: what it said once still holds.
    const address = getDeviceMacAddressAndVersion(peripheral).macAddress ?? seen.get(peripheral.id) ?? null;
    seen.set(peripheral.id, address);
    return address;
  };

  const match = (wanted: Wanted, peripheral: Peripheral) =>
    strangers.get(wanted.macAddress)?.has(peripheral.id)
      ? null
      : recognise(wanted, peripheral, remember(peripheral));

  const findKnown = async (wanted: Wanted) => {
    const known = await central.known([wanted.macAddress, ...seen.keys()]).catch(() => []); // the scan looks further
    const exact = known.find(peripheral => match(wanted, peripheral) === 'exact');
    if (exact && !doubted.has(wanted.macAddress)) return exact;
    for (const peripheral of known) {
      // Once connected it advertises no more. Any other may have gone long ago.
      if (match(wanted, peripheral) && (await peripheral.isConnected().catch(() => false))) return peripheral;
    }
    return undefined;
  };

  const findAround = async (wanted: Wanted, timeout: number, {signal}: AbortController) => {
    let end = () => {};
    const found = new Promise<Peripheral>((resolve, reject) => {
      if (signal.aborted) throw abandoned;
      signal.addEventListener('abort', () => reject(abandoned));
      let nameTimer: ReturnType<typeof setTimeout> | undefined;
      const endWait = startPatience(() => reject(new Error('The appliance was not found')), timeout);
      const endScan = scan.listen((error, peripheral) => {
        if (error) reject(error);
        const certainty = peripheral && match(wanted, peripheral);
        if (certainty === 'exact') resolve(peripheral as Peripheral);
        if (certainty === 'byName')
          nameTimer ??= setTimeout(() => resolve(peripheral as Peripheral), NAME_MS);
      });
      end = () => {
        endWait();
        clearTimeout(nameTimer);
        endScan();
      };
    });
    await found.finally(() => end());
    doubted.delete(wanted.macAddress);
    return found;
  };

  return {
    remember,
    /** One appliance, known or around. */
    getDevice: (macAddress: string, model: string, timeout = GIVE_UP_MS) =>
      share(macAddress, async () => {
        const wanted = {macAddress, model};
        const ending = new AbortController();
        endings.set(macAddress, ending);
        try {
          return (await findKnown(wanted)) ?? (await findAround(wanted, timeout, ending));
        } catch (error) {
          strangers.delete(macAddress); // the next look-up begins anew
          throw error;
        }
      }),
    /** Looks no further than what the central knows already. */
    getKnownDevice: (macAddress: string, model: string) => findKnown({macAddress, model}),
    /** Whoever looks for the appliance hears that it was `abandoned`. */
    endLookUp: (macAddress: string) => endings.get(macAddress)?.abort(),
    /** It was known, and could not be connected: the next look-up goes by what is around now. */
    doubt: (macAddress: string) => void doubted.add(macAddress),
    /** Bluetooth goes off, and the phone forgets the addresses that appliances had for a while. */
    doubtAll: () => {
      for (const address of [...endings.keys(), ...seen.keys()]) doubted.add(address);
    },
    /** The peripheral does not know the phone. True when only its name spoke for it: another may be the one. */
    passBy: (wanted: Wanted, peripheral: Peripheral) => {
      if (match(wanted, peripheral) !== 'byName') return false;
      const passed = strangers.get(wanted.macAddress) ?? new Set();
      strangers.set(wanted.macAddress, passed.add(peripheral.id));
      return true;
    },
  };
};
