/*
 * Imitates the platform's SDK for one phone: call takes the names of a module and an operation,
 * checks them and runs the matching function. Who is signed in and which appliances are followed
 * belongs to this SDK, while accounts, waiting appliances, log and timers come from the platform
 * that is passed in. Pairing moves an appliance from the waiting ones into the signed-in account's
 * home, and removal moves it back. Events take another path: hear passes them to the listeners for
 * appliances that are being followed.
 */
import type {TuyaAppliance, TuyaState} from '../appliances/tuya-appliance';
import type {createPhone} from './phone';
import type {createTuyaTimers} from './tuya-timers';

const HOME_ID = 1;
const PAIRING_TOKEN = 'pairing-token';

export type Owner = {phoneNumber: string};

/** An account on the platform, with one home. */
export type TuyaAccount = {
  owner: Owner;
  email: string;
  password: string;
  appliances: TuyaAppliance[];
  /** Whether the home is its own; else somebody has let it in. */
  isAdmin: boolean;
};

export type TuyaLog = {devId: string; dpId: number; value: unknown; timeStr: string};

/**
 * The arrays are changed in place and never replaced here, so whoever holds the same ones sees an
 * appliance move between them.
 */
type Platform = {
  accounts: TuyaAccount[];
  nearby: TuyaAppliance[];
  refused: Set<string>;
  log: TuyaLog[];
  timers: ReturnType<typeof createTuyaTimers>;
  homeNetwork: {name: string; password: string};
  phone: ReturnType<typeof createPhone>;
  find: (devId: string, among?: TuyaAppliance[]) => TuyaAppliance;
  report: (appliance: TuyaAppliance, changes: Record<string, unknown>) => void;
};

type Network = {ssid: string; password: string};
type Device = {devId: string};
type Listener = (event: 'tuyaEvent', name: string, told: object) => void;

/** The platform's SDK, as one phone has it. */
export const createTuyaSdk = (platform: Platform) => {
  const {accounts, nearby, refused, log, timers, homeNetwork, phone, find, report} = platform;
  const listeners = new Set<Listener>();
  /** Once for each page that follows the appliance: what one lets go, the others still hear. */
  let listened: string[] = [];
  let signedIn: TuyaAccount | undefined;

  // Without an account this is a fresh empty array, and a push into it would be lost. That is why
  // call refuses all but the user module until somebody has signed in.
  const inHome = () => signedIn?.appliances ?? [];
  const signIn = (email: string, password: string) => {
    // The result is stored before it is checked, so a failed attempt leaves nobody signed in, even
    // if somebody was before.
    signedIn = accounts.find(account => account.email === email && account.password === password);
    if (!signedIn) throw new Error('No such account');
  };
  const pair = (devId: string, network?: Network) => {
    // Pairing over Bluetooth alone passes no network and skips this check. It comes before the
    // lists are touched, so after a wrong password the appliance still waits and can be tried
    // again.
    const isRight =
      !network || (network.ssid === homeNetwork.name && network.password === homeNetwork.password);
    if (!isRight) throw new Error('The appliance could not join the network');
    const appliance = find(devId, nearby);
    nearby.splice(nearby.indexOf(appliance), 1);
    inHome().push(appliance);
    return {devId, mac: appliance.mac};
  };
  /** The one whose network the phone has joined, or one that is heard over Bluetooth. */
  const waiting = (accessPoint?: string) => {
    // Without an argument the first search finds nothing, because an appliance must have an access
    // point to match. That leaves the first one without an access point.
    const appliance =
      nearby.find(one => one.accessPoint && one.accessPoint === accessPoint) ??
      nearby.find(one => !one.accessPoint);
    if (!appliance) throw new Error('Nothing waits to be paired');
    return appliance;
  };

  /** By native module. Each names all that it takes: a native operation refuses any other number of arguments. */
  const modules: Record<string, Record<string, (...values: never[]) => unknown>> = {
    TuyaUserModule: {
      getCurrentUser: () => (signedIn ? {uid: signedIn.email, email: '', username: signedIn.email} : null),
      loginWithUid: ({uid, password}: {uid: string; password: string}) => signIn(uid, password),
      loginWithEmail: ({email, password}: {email: string; password: string}) => signIn(email, password),
      logout: () => {
        // The followed appliances are forgotten with the account, but the listeners from onTold
        // stay and serve the next one.
        signedIn = undefined;
        listened = [];
      },
    },
    TuyaHomeManagerModule: {
      queryHomeList: () => [{homeId: HOME_ID, admin: signedIn?.isAdmin, homeStatus: 1}],
    },
    TuyaHomeModule: {
      // The function read is taken off its appliance and called on its own, so it must not rely on
      // "this".
      getHomeDetail: (_home: {homeId: number}) => ({
        deviceList: inHome().map(({devId, productId, schema, isOnline, mac, read}) => ({
          devId,
          productId,
          schema,
          isOnline,
          mac,
          name: devId,
          verSw: '1.0',
          roomId: 0,
          dps: read(),
        })),
      }),
    },
    TuyaDeviceModule: {
      registerDevListener: ({devId}: Device, _type: 'onDpUpdate') =>
        void listened.push(find(devId, inHome()).devId),
      unRegisterDeviceListener: (devId: string) => {
        const first = listened.indexOf(devId);
        // One registration goes, not all of the same id: a, b, a becomes b, a. For an id that is
        // not followed the index is -1, and nothing is removed.
        listened = listened.filter((_, at) => at !== first);
      },
      send: ({devId, command}: Device & {command: TuyaState}) => {
        const appliance = find(devId, inHome());
        // This comes before obey, so a command to an appliance that is offline changes nothing.
        if (!appliance.isOnline) throw new Error(`${devId} is offline`);
        report(appliance, appliance.obey(command));
      },
      removeDevice: ({devId}: Device) => {
        // The appliance is taken out of the home and put among the waiting ones in one step, so it
        // can be paired again.
        nearby.push(...inHome().splice(inHome().indexOf(find(devId, inHome())), 1));
      },
      getDPLog: (question: Device & {dpIds: number[]; offset: number; limit: number}) => {
        const {devId, dpIds, offset, limit} = question;
        const entries = log.filter(entry => entry.devId === devId && dpIds.includes(entry.dpId));
        // Offset and limit count the entries that match, not the whole log: offset 10 and limit 5
        // give the 11th to the 15th, or fewer at the end.
        return {dps: entries.slice(offset, offset + limit)};
      },
    },
    TuyaTimerModule: timers.calls,
    TuyaActivatorModule: {
      getTokenByHomeId: (_homeId: number) => PAIRING_TOKEN,
      startBluetoothScan: () => {
        const {productId, devId, mac} = waiting();
        return {productId, uuid: devId, address: mac};
      },
      initBluetoothSingleModeActivator: ({devId}: Device) => pair(devId),
      initBluetoothDualModeActivator: ({devId, ...network}: Network & Device) => pair(devId, network),
      startConfigWiFi: ({token, ...network}: Network & {token: string}) => {
        if (token !== PAIRING_TOKEN) throw new Error('This is no pairing token');
        // The phone's network has to be read before the next step changes it, as it tells which
        // appliance's access point the phone has joined.
        const paired = pair(waiting(phone.settings.wifi.name).devId, network);
        phone.change({wifi: {name: homeNetwork.name, frequency: 2437}}); // the appliance's own network has gone
        return paired;
      },
    },
  };

  return {
    call: (module: string, operation: string, ...values: never[]) => {
      if (module !== 'TuyaUserModule' && !signedIn) throw new Error('Nobody has signed in');
      const run = modules[module]?.[operation];
      if (refused.has(operation)) throw new Error(`${operation} is refused`);
      if (!run) throw new Error(`${module} has no ${operation}`);
      // A function's length leaves out rest parameters and all from the first default on.
      // Operations therefore declare even what they ignore, such as _type, and give no defaults.
      if (values.length !== run.length)
        throw new Error(`${operation} takes ${run.length} arguments, not ${values.length}`);
      return run(...values);
    },
    /** What the platform tells of a device. */
    hear(devId: string, event: object) {
      // An appliance followed twice is still told once to each listener; the number of
      // registrations only decides how long it is heard.
      if (!listened.includes(devId)) return;
      for (const listener of listeners) listener('tuyaEvent', `devListener//${devId}`, {devId, ...event});
    },
    onTold(listener: Listener) {
      listeners.add(listener);
      return () => void listeners.delete(listener);
    },
  };
};

export type TuyaSdk = ReturnType<typeof createTuyaSdk>;
