/*
 * Plays the Bluetooth radio of one phone against the appliances of the shared world. The page acts
 * through the calls, and what happens by itself goes back through tell: advertisements, notified
 * bytes, failures and lost connections. An appliance belongs to one radio at a time, marked by its
 * phone field, which this code sets on connecting and clears on letting go. Two intervals may run,
 * one for scanning and one that watches connections, so stop must be called at the end.
 */
import type {Appliance, Notify} from '../appliances/appliance';
import type {World} from '../world';

const ADVERTISING_MS = 200;

type Tell = (event: string, ...values: unknown[]) => void;

/** The radio of one phone. Bytes travel as base64. */
export const createBluetooth = (world: World, tell: Tell) => {
  /** Since the phone was switched on. */
  const heard = new Set<Appliance>();
  const connected = new Set<Appliance>();
  const monitors = new Map<string, {appliance: Appliance; characteristic: string}>();
  let scan: NodeJS.Timeout | undefined;

  const isOn = () => world.phone.settings.adapter === 'on';
  // An appliance without a phone takes the default and counts as free. One held by another radio
  // carries that radio's set, so it neither shows up in a scan here nor can be connected.
  const isFree = ({phone = connected}: Appliance) => phone === connected;
  const inReach = () =>
    isOn() ? world.appliances.filter(appliance => appliance.isInReach && isFree(appliance)) : [];
  const reach = (id: string) => {
    const appliance = inReach().find(({address}) => address === id);
    if (!appliance) throw new Error(`${id} is out of reach`);
    return appliance;
  };
  const isInAccount = ({address}: Appliance) =>
    world.users.some(({devices}) => devices.some(({hardwareId}) => hardwareId === address));
  const connect = (id: string) => {
    const appliance = reach(id);
    // Whoever adds an appliance holds its button first, as the app asks.
    if (!isInAccount(appliance)) appliance.forgetPhones?.();
    connected.add(appliance);
    // The set itself is the mark of ownership and is compared by identity, so it must stay the
    // same object for the life of this radio.
    appliance.phone = connected;
  };
  const talkTo = (id: string) => {
    // Being connected is not enough: an appliance that has just left the room fails here even
    // before the watch has dropped it.
    const appliance = reach(id);
    if (!connected.has(appliance)) throw new Error(`${id} is not connected`);
    return appliance;
  };

  const notifyOf =
    (appliance: Appliance): Notify =>
    (from, bytes) => {
      // Several transactions may monitor the same characteristic, and all of them are told.
      for (const [transaction, monitor] of monitors) {
        const hears = monitor.appliance === appliance && monitor.characteristic === from;
        if (hears) tell('notified', transaction, bytes.toString('base64'));
      }
    };

  const letGo = (appliance: Appliance) => {
    appliance.phone = undefined;
    appliance.disconnected?.();
  };
  const drop = (appliance: Appliance) => {
    connected.delete(appliance);
    letGo(appliance);
    // Monitors end with their connection. Left in the map, they would start hearing the appliance
    // again after a new connection without having been asked for.
    for (const [transaction, monitor] of monitors) {
      if (monitor.appliance !== appliance) continue;
      monitors.delete(transaction);
      tell('monitorFailed', transaction, 'The appliance has gone');
    }
    tell('disconnected', appliance.address);
  };
  // A connection breaks when the appliance leaves the room or the phone's radio goes off.
  const watch = setInterval(() => {
    // With the radio off nothing is near, so the same check drops all connections.
    const near = inReach();
    for (const appliance of connected) if (!near.includes(appliance)) drop(appliance);
  }, ADVERTISING_MS);

  const stopScan = () => clearInterval(scan);
  const report = () => {
    if (!isOn()) {
      // Ending the scan here means that its failure is told once and not at each interval.
      stopScan();
      tell('scanFailed', 'Bluetooth is off');
      return;
    }
    for (const appliance of inReach()) {
      heard.add(appliance);
      tell('advertised', advertisement(appliance));
    }
  };

  return {
    stop: () => {
      stopScan();
      clearInterval(watch);
      // Unlike drop, this tells the page nothing; it just frees the appliances for other phones.
      for (const appliance of connected) letGo(appliance);
    },
    calls: {
      adapterState: () => world.phone.settings.adapter,
      startScan: () => {
        // A second start would otherwise overwrite the handle of the first interval, which could
        // then no longer be stopped.
        stopScan();
        scan = setInterval(report, ADVERTISING_MS);
      },
      stopScan,
      // Appliances stay known after they have gone out of reach, while ids that were never
      // advertised are left out.
      knownPeripherals: (ids: string[]) =>
        [...heard].filter(({address}) => ids.includes(address)).map(advertisement),
      isConnected: (id: string) => [...connected].some(({address}) => address === id),
      connect,
      disconnect: (id: string) => {
        for (const appliance of connected) if (appliance.address === id) drop(appliance);
      },
      services: (id: string) => Object.keys(talkTo(id).services),
      characteristics: (id: string, service: string) => talkTo(id).services[service] ?? [],
      read: (id: string, _service: string, characteristic: string) =>
        talkTo(id).read?.(characteristic).toString('base64') ?? '',
      write: (id: string, _service: string, characteristic: string, value: string) => {
        const appliance = talkTo(id);
        appliance.write(characteristic, Buffer.from(value, 'base64'), notifyOf(appliance));
      },
      monitor: (id: string, _service: string, characteristic: string, transaction: string) => {
        const appliance = talkTo(id);
        monitors.set(transaction, {appliance, characteristic});
        appliance.listened?.(characteristic, notifyOf(appliance));
      },
      cancelTransaction: (transaction: string) => {
        // A transaction that drop has already ended is no longer in the map, so its failure is not
        // told twice.
        if (monitors.delete(transaction)) tell('monitorFailed', transaction, 'Cancelled');
      },
    },
  };
};

function advertisement({address, name, manufacturerData}: Appliance) {
  return {id: address, name, manufacturerData: manufacturerData?.toString('base64')};
}
