import {format} from 'date-fns';
import type {TuyaAppliance, TuyaState} from '../appliances/tuya-appliance';
import type {Clock} from '../clock';
import type {createPhone} from './phone';
import {createTuyaSdk, type Owner, type TuyaAccount, type TuyaLog, type TuyaSdk} from './tuya-sdk';
import {createTuyaTimers} from './tuya-timers';

const MINUTE = 60_000;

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

/** The Tuya platform with its accounts, and its SDK on each phone. */
export const createTuya = ({owner, appliances, nearby, homeNetwork, phone, clock}: Options) => {
  const accounts: TuyaAccount[] = [];
  const register = (of: Owner, email = `${of.phoneNumber}@tuya.example`, own: TuyaAppliance[] = []) => {
    const account = {
      owner: of,
      email,
      password: 'tuya-password',
      appliances: own,
      isAdmin: true,
    };
    accounts.push(account);
    return account;
  };
  register(owner, undefined, appliances);
  const timers = createTuyaTimers();
  const sdks = new Map<string, TuyaSdk>();
  const refused = new Set<string>();
  const log: TuyaLog[] = [];
  let minute = Math.floor(clock.now() / MINUTE);

  const all = () => accounts.flatMap(account => account.appliances);
  const find = (wanted: string, among = all()) => {
    const appliance = among.find(({devId}) => devId === wanted);
    if (!appliance) throw new Error(`${wanted} is not here`);
    return appliance;
  };
  const tell = (devId: string, event: object) => {
    for (const sdk of sdks.values()) sdk.hear(devId, event);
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

  return {
    nearby,
    /** The operations that fail as long as they are in here. */
    refused,
    /** How many ms an order or a question is under way. */
    delay: 0,
    register,
    accountOf: (of: Owner) => accounts.find(account => account.owner === of),
    /** What the appliance itself holds, by code. */
    stateOf: (devId: string) => find(devId).state,
    /** The appliance changes by itself, by code, and reports it. */
    change: (devId: string, changes: TuyaState) => report(find(devId), find(devId).change(changes)),
    setOnline(devId: string, isOnline: boolean) {
      const appliance = find(devId);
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
    /** The SDK on one of the phones. It stays signed in when the app starts anew. */
    sdkOf(phoneId: string) {
      const sdk =
        sdks.get(phoneId) ??
        createTuyaSdk({accounts, nearby, refused, log, timers, homeNetwork, phone, find, report});
      sdks.set(phoneId, sdk);
      return sdk;
    },
  };
};
