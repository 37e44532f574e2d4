import {home} from '../home-line';
import type {Tuya, TuyaDeviceEvent} from './types';

export type {TuyaDeviceBean, TuyaDeviceEvent, TuyaHome, TuyaUser} from './types';

const listeners = new Map<string, (event: TuyaDeviceEvent) => void>();
let isListening = false;

/** The home reports on every device; only the registered ones are heard. */
const listen = () => {
  if (!isListening) home.on('tuyaEvent', event => listeners.get(event.devId)?.(event));
  isListening = true;
};

export const TuyaSDK: Tuya = {
  user: {
    loginWithUid: ({uid, password}) => home.call('tuyaLogin', uid, password),
    logout: () => home.call('tuyaLogout'),
    getCurrentUserWithUid: () => home.call('tuyaUser'),
  },
  homeManager: {queryHomeList: () => home.call('tuyaHomes')},
  home: {getHomeDetail: async ({homeId}) => ({deviceList: await home.call('tuyaDevices', homeId)})},
  device: {
    send: ({devId, command}) => home.call('tuyaSend', devId, command),
    registerDevListener: async ({devId}, _type, listener) => {
      listen();
      listeners.set(devId, listener);
    },
    unRegisterDeviceListener: async devId => void listeners.delete(devId),
  },
};
