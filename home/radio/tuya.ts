import {format} from 'date-fns';
import type {TuyaAppliance, TuyaState} from '../appliances/tuya-appliance';
import type {Clock} from '../clock';
import type {createPhone} from './phone';
import {createTuyaTimers} from './tuya-timers';

const HOME_ID = 1;
const PAIRING_TOKEN = 'pairing-token';
const MINUTE = 60_000;

type Owner = {phoneNumber: string};

/** An account on the platform, with one home. */
type Account = {owner: Owner; email: string; password: string; appliances: TuyaAppliance[]};

type Options = {
  /** Has an account from the start, with these appliances. */
  owner: Owner;
  appliances: TuyaAppliance[];
  /** Those that wait to be paired. */
  nearby: TuyaAppliance[];
  homeNetwork: {name: string; password: string};
  phone: ReturnType<typeof createPhone>;
  clock: Clock;
};

type Network = {ssid: string; password: string};
type Log = {devId: string; dpId: number; value: unknown; timeStr: string};

/** The Tuya platform with its accounts, and its SDK on the phone. */
export const createTuya = ({owner, appliances, nearby, homeNetwork, phone, clock}: Options) => {
  const accounts: Account[] = [];
  const register = (of: Owner, email = `${of.phoneNumber}@tuya.example`, own: TuyaAppliance[] = []) => {
    const account = {
      owner: of,
      email,
      password: 'tuya-password',
      appliances: own,
    };
    accounts.push(account);
    return account;
  };
  register(owner, undefined, appliances);
  const timers = createTuyaTimers();
  const listened = new Set<string>();
  const refused = new Set<string>();
  const log: Log[] = [];
  let signedIn: Account | undefined;
  let minute = Math.floor(clock.now() / MINUTE);

  const all = () => accounts.flatMap(account => account.appliances);
  const inHome = () => signedIn?.appliances ?? [];
  const find = (wanted: string, among = inHome()) => {
    const appliance = among.find(({devId}) => devId === wanted);
    if (!appliance) throw new Error(`${wanted} is not here`);
    return appliance;
  };
  const tell = (devId: string, event: object) => {
    if (listened.has(devId)) phone.tell('tuyaEvent', `devListener//${devId}`, {devId, ...event});
  };
  const tellValues = (devId: string, values: Record<string, unknown>) =>
    tell(devId, {type: 'onDpUpdate', dpStr: JSON.stringify(values)});
  /** An appliance without its network writes down what happens, and says nothing until it is back. */
  const report = ({devId, isOnline}: TuyaAppliance, changes: Record<string, unknown>) => {
    if (Object.keys(changes).length === 0) return;
    const timeStr = format(clock.now(), 'yyyy-MM-dd HH:mm:ss');
    for (const [id, value] of Object.entries(changes)) log.unshift({devId, dpId: Number(id), value, timeStr});
    if (isOnline) tellValues(devId, changes);
  };
  const pair = (devId: string, network?: Network) => {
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
    const appliance =
      nearby.find(one => one.accessPoint && one.accessPoint === accessPoint) ??
      nearby.find(one => !one.accessPoint);
    if (!appliance) throw new Error('Nothing waits to be paired');
    return appliance;
  };

  const signIn = (email: string, password: string) => {
    signedIn = accounts.find(account => account.email === email && account.password === password);
    if (!signedIn) throw new Error('No such account');
  };

  /** What the SDK does, by native module. */
  const modules: Record<string, Record<string, (...values: never[]) => unknown>> = {
    TuyaUserModule: {
      getCurrentUser: () => (signedIn ? {uid: signedIn.email, email: '', username: signedIn.email} : null),
      loginWithUid: ({uid, password}: {uid: string; password: string}) => signIn(uid, password),
      loginWithEmail: ({email, password}: {email: string; password: string}) => signIn(email, password),
      logout: () => {
        signedIn = undefined;
        listened.clear();
      },
    },
    TuyaHomeManagerModule: {queryHomeList: () => [{homeId: HOME_ID, admin: true, homeStatus: 1}]},
    TuyaHomeModule: {
      getHomeDetail: () => ({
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
      registerDevListener: ({devId}: {devId: string}) => void listened.add(find(devId).devId),
      unRegisterDeviceListener: (devId: string) => void listened.delete(devId),
      send: ({devId, command}: {devId: string; command: TuyaState}) => {
        const appliance = find(devId);
        if (!appliance.isOnline) throw new Error(`${devId} is offline`);
        report(appliance, appliance.obey(command));
      },
      removeDevice: ({devId}: {devId: string}) => {
        nearby.push(...inHome().splice(inHome().indexOf(find(devId)), 1));
      },
      getDPLog: ({
        devId,
        dpIds,
        offset,
        limit,
      }: {
        devId: string;
        dpIds: number[];
        offset: number;
        limit: number;
      }) => ({
        dps: log
          .filter(entry => entry.devId === devId && dpIds.includes(entry.dpId))
          .slice(offset, offset + limit),
      }),
    },
    TuyaTimerModule: timers.calls,
    TuyaActivatorModule: {
      getTokenByHomeId: () => PAIRING_TOKEN,
      startBluetoothScan: () => {
        const {productId, devId, mac} = waiting();
        return {productId, uuid: devId, address: mac};
      },
      initBluetoothSingleModeActivator: ({devId}: {devId: string}) => pair(devId),
      initBluetoothDualModeActivator: ({devId, ...network}: Network & {devId: string}) =>
        pair(devId, network),
      startConfigWiFi: ({token, ...network}: Network & {token: string}) => {
        if (token !== PAIRING_TOKEN) throw new Error('This is no pairing token');
        const paired = pair(waiting(phone.settings.wifi.name).devId, network);
        phone.change({wifi: {name: homeNetwork.name, frequency: 2437}}); // the appliance's own network has gone
        return paired;
      },
    },
  };

  return {
    nearby,
    /** The operations that fail as long as they are in here. */
    refused,
    register,
    accountOf: (of: Owner) => accounts.find(account => account.owner === of),
    /** What the appliance itself holds, by code. */
    stateOf: (devId: string) => find(devId, all()).state,
    /** The appliance changes by itself, by code, and reports it. */
    change: (devId: string, changes: TuyaState) =>
      report(find(devId, all()), find(devId, all()).change(changes)),
    setOnline(devId: string, isOnline: boolean) {
      const appliance = find(devId, all());
      appliance.isOnline = isOnline;
      tell(devId, {type: 'onStatusChanged', online: isOnline});
      if (isOnline) tellValues(devId, appliance.read());
    },
    /** Lets the minutes happen that have passed on the clock: timers, and what the appliances do by themselves. */
    catchUp() {
      for (const last = Math.floor(clock.now() / MINUTE); minute < last; ) {
        minute += 1;
        const now = new Date(minute * MINUTE);
        for (const appliance of all()) report(appliance, appliance.passMinute(now));
        for (const {devId, dps} of timers.due(now)) {
          const appliance = all().find(one => one.devId === devId && one.isOnline);
          if (appliance) report(appliance, appliance.obey(dps));
        }
      }
    },
    calls: {
      tuya: (module: string, operation: string, ...values: never[]) => {
        if (module !== 'TuyaUserModule' && !signedIn) throw new Error('Nobody has signed in');
        const run = modules[module]?.[operation];
        if (refused.has(operation)) throw new Error(`${operation} is refused`);
        if (!run) throw new Error(`${module} has no ${operation}`);
        return run(...values);
      },
    },
  };
};
