/*
 * Serves timed searches, a live list and look-ups of one appliance from a single shared scan.
 * Searches and the live list both go through `browse`, which lets only one of them listen at a
 * time. The live list grows with reports and shrinks with ticks, and its listeners hear of it only
 * when its devices change.
 */
import {startPatience} from '@/shared/lib/while-in-front';
import type {BluetoothCentral, Peripheral} from '@/shared/platform/bluetooth';
import {afterReport, afterTick, emptyLiveList, type LiveList, TICK_MS} from './live-list';
import {createLookUp} from './look-up';
import {createDeviceModelRegexp, isOfModels} from './recognise';
import {createScan} from './scan';

type LiveListener = (devices: Peripheral[]) => void;

export const createBleScanner = (central: BluetoothCentral) => {
  const scan = createScan(central);
  const {remember, ...lookUp} = createLookUp(central, scan);
  const listeners = new Set<LiveListener>();
  let live = emptyLiveList(Date.now());
  let ticking: ReturnType<typeof setInterval> | undefined;
  let endBrowsing = () => {};

  const changeLive = (next: LiveList) => {
    const {devices} = live;
    live = next;
    // Compared by identity: a report that only renews a known peripheral keeps the array and tells
    // nobody. The copy lets a listener leave during the round.
    if (live.devices !== devices) for (const listener of [...listeners]) listener(live.devices);
  };

  const tick = () => {
    changeLive(afterTick(live, Date.now()));
    if (live.devices.length > 0) return;
    // An empty list needs no clock. The next report starts a new one.
    clearInterval(ticking);
    ticking = undefined;
  };

  const browse = (models: string[], onFound: (peripheral: Peripheral) => void) => {
    endBrowsing();
    live = emptyLiveList(Date.now());
    const patterns = createDeviceModelRegexp(models);
    // An error is passed over: a timed search still ends at its time, with what it has found.
    endBrowsing = scan.listen((_error, peripheral) => {
      if (peripheral && isOfModels(patterns, peripheral.name)) onFound(peripheral);
    });
    return endBrowsing;
  };

  return {
    ...lookUp,

    /** The peripherals of these models that advertise within the time; any peripherals for no models. */
    searchInTime: (models: string[], duration: number) => {
      const found = new Map<string, Peripheral>();
      const end = browse(models, peripheral => {
        remember(peripheral);
        if (!found.has(peripheral.id)) found.set(peripheral.id, peripheral);
      });
      return new Promise<Peripheral[]>(resolve =>
        startPatience(() => {
          // Ends this search's own listening, not `endBrowsing`, which may belong to a later one
          // by now.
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
    // Reads `endBrowsing` at the call, since each `browse` replaces it.
    stopScan: () => endBrowsing(),
    stopUnheardScan: scan.stopUnheard,

    addScannedDeviceListener: (listener: LiveListener) => void listeners.add(listener),
    removeScannedDeviceListener: (listener: LiveListener) => void listeners.delete(listener),
  };
};

export type BleScanner = ReturnType<typeof createBleScanner>;
