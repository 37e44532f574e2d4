import type {TuyaAppliance} from '../appliances/tuya-appliance';
import type {createPhone} from './phone';

const HOME_ID = 1;

/** The Tuya platform with one account, and its SDK on the phone. */
export const createTuya = (appliances: TuyaAppliance[], phone: ReturnType<typeof createPhone>) => {
  const account = {email: 'anna@tuya.example', password: 'tuya-password'};
  let signedIn: string | null = null;

  const find = (wanted: string) => {
    const appliance = appliances.find(({devId}) => devId === wanted);
    if (!appliance) throw new Error(`${wanted} is not in this home`);
    return appliance;
  };
  const mustBeSignedIn = () => {
    if (!signedIn) throw new Error('Nobody has signed in');
  };

  const tuya = {
    account,
    /** The appliance changes, by itself or by order, and reports it. */
    change(devId: string, command: Parameters<TuyaAppliance['obey']>[0]) {
      find(devId).obey(command);
      phone.tell('tuyaEvent', {devId, type: 'onDpUpdate', dpStr: JSON.stringify(command)});
    },
    setOnline(devId: string, isOnline: boolean) {
      find(devId).isOnline = isOnline;
      phone.tell('tuyaEvent', {devId, type: 'onStatusChanged', online: isOnline});
    },
  };

  const calls = {
    tuyaUser: () => signedIn && {uid: signedIn, email: '', username: signedIn},
    tuyaLogin: (uid: string, password: string) => {
      if (uid !== account.email || password !== account.password) throw new Error('No such account');
      signedIn = uid;
    },
    tuyaLogout: () => {
      signedIn = null;
    },
    tuyaHomes: () => {
      mustBeSignedIn();
      return [{homeId: HOME_ID, admin: true}];
    },
    tuyaDevices: () => {
      mustBeSignedIn();
      return appliances.map(({devId, productId, schema, isOnline, read}) => ({
        devId,
        productId,
        schema,
        isOnline,
        dps: read(),
      }));
    },
    tuyaSend: (devId: string, command: Parameters<TuyaAppliance['obey']>[0]) => {
      mustBeSignedIn();
      if (find(devId).isOnline) tuya.change(devId, command);
    },
  };
  return Object.assign(tuya, {calls});
};
