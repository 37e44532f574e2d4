import type {BluetoothCentral, Peripheral} from '@/shared/platform/bluetooth';
import {device} from '@/shared/platform/device';
import {endAll} from '@/shared/platform/end-all';
import {getDeviceMacAddressAndVersion} from '../advertisement';
import {afterReport, afterTick, emptyLiveList, type LiveList, TICK_MS} from './live-list';
import {createDeviceModelRegexp, isAppliance, isOfModels, type Wanted} from './recognise';
import {createScan} from './scan';
import {createSharedRun} from './shared-run';

type LiveListener = (devices: Peripheral[]) => void;

const GIVE_UP_MS = 15_000;

export const createBleScanner = (central: BluetoothCentral, os = device.os) => {
  const scan = createScan(central);
  /** The address of every peripheral found so far; null where it stays hidden. */
  const seen = new Map<string, string | null>();
  const shareLookup = createSharedRun<Peripheral>();
  const listeners = new Set<LiveListener>();
  let live = emptyLiveList(Date.now());
  let ticking: ReturnType<typeof setInterval> | undefined;
  let endBrowsing = () => {};

  const remember = (peripheral: Peripheral) => {
    // An iPhone's known peripherals come without their advertisement: what it said once still holds.
    const address =
      getDeviceMacAddressAndVersion(peripheral, os).macAddress ?? seen.get(peripheral.id) ?? null;
    seen.set(peripheral.id, address);
    return address;
  };

  const changeLive = (next: LiveList) => {
    const {devices} = live;
    live = next;
    if (live.devices !== devices) for (const listener of [...listeners]) listener(live.devices);
  };

  const tick = () => {
    changeLive(afterTick(live, Date.now()));
    if (live.devices.length > 0) return;
    clearInterval(ticking);
    ticking = undefined;
  };

  const browse = (models: string[], onFound: (peripheral: Peripheral) => void) => {
    endBrowsing();
    live = emptyLiveList(Date.now());
    const patterns = createDeviceModelRegexp(models);
    endBrowsing = scan((_error, peripheral) => {
      if (peripheral && isOfModels(patterns, peripheral.name)) onFound(peripheral);
    });
    return endBrowsing;
  };

  const findKnown = async (wanted: Wanted) => {
    const ids = os === 'android' ? [wanted.macAddress, ...seen.keys()] : [...seen.keys()];
    const known = await central.known(ids).catch(() => []); // the scan looks further
    return known.find(peripheral => isAppliance(wanted, remember(peripheral), peripheral.name));
  };

  const findAround = async (wanted: Wanted, timeout: number) => {
    let end = () => {};
    const found = new Promise<Peripheral>((resolve, reject) => {
      const timer = setTimeout(() => reject(new Error('The appliance was not found')), timeout);
      const endScan = scan((error, peripheral) => {
        if (error) reject(error);
        if (peripheral && isAppliance(wanted, remember(peripheral), peripheral.name)) resolve(peripheral);
      });
      end = endAll(endScan, () => clearTimeout(timer));
    });
    return found.finally(() => end());
  };

  return {
    /** The peripherals of these models that advertise within the time; any peripherals for no models. */
    searchInTime: (models: string[], duration: number) => {
      const found = new Map<string, Peripheral>();
      const end = browse(models, peripheral => {
        remember(peripheral);
        if (!found.has(peripheral.id)) found.set(peripheral.id, peripheral);
      });
      return new Promise<Peripheral[]>(resolve =>
        setTimeout(() => {
          end();
          resolve([...found.values()]);
        }, duration),
      );
    },

    /** Keeps the live list until `stopScan`, or until another search takes its place. */
    startScan: (models: string[] = []) => {
      browse(models, peripheral => {
        changeLive(afterReport(live, peripheral));
        ticking ??= setInterval(tick, TICK_MS);
      });
    },
    stopScan: () => endBrowsing(),

    addScannedDeviceListener: (listener: LiveListener) => void listeners.add(listener),
    removeScannedDeviceListener: (listener: LiveListener) => void listeners.delete(listener),

    /** One appliance, known or around. */
    getDevice: (macAddress: string, model: string, timeout = GIVE_UP_MS) =>
      shareLookup(macAddress, async () => {
        const wanted = {macAddress, model};
        return (await findKnown(wanted)) ?? findAround(wanted, timeout);
      }),
    /** Looks no further than what the central knows already. */
    getKnownDevice: (macAddress: string, model: string) => findKnown({macAddress, model}),
  };
};

export type BleScanner = ReturnType<typeof createBleScanner>;
