import type {Tuya} from './types';

export type {TuyaDeviceBean, TuyaDeviceEvent, TuyaHome, TuyaUser} from './types';

const missing = () =>
  Promise.reject(
    new Error(
      'The native Tuya SDK is not part of this build: Tuya appliances can be neither read nor commanded.',
    ),
  );

export const TuyaSDK: Tuya = {
  user: {loginWithUid: missing, logout: missing, getCurrentUserWithUid: missing},
  homeManager: {queryHomeList: missing},
  home: {getHomeDetail: missing},
  device: {send: missing, registerDevListener: missing, unRegisterDeviceListener: missing},
};
