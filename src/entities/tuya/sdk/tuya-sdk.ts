import type {TuyaSubscription, TuyaUser} from '@/shared/platform/tuya';
import {bridgeUtils} from './bridge-utils';
import {deviceListener} from './device-listener';
import {forward} from './forward';

const activator = forward(
  'TuyaActivatorModule',
  'startBluetoothScan',
  'getTokenByHomeId',
  'startConfigWiFi',
  'initBluetoothSingleModeActivator',
  'initBluetoothDualModeActivator',
  'getCurrentWifi',
  'initActivator',
  'initSingleModeActivator',
  'openNetworkSettings',
  'stopConfig',
);
const ota = forward('TuyaDeviceModule', 'getOtaInfo', 'startOta');
const user = forward('TuyaUserModule', 'loginWithUid', 'loginWithEmail', 'logout', 'getCurrentUser');

type OtaEvent = {type: string};
type OtaListener = (event: OtaEvent) => void;

/**
 * The one door to the Tuya platform: its appliances, homes, account and timers. Nothing is caught or tried again here;
 * where the SDK is missing, every call fails.
 */
export const TuyaSDK = {
  activator: {
    ...activator,
    getCurrentWifi: (onSuccess: (ssid: string) => void, onError: (error: unknown) => void) =>
      activator.getCurrentWifi({}, onSuccess, onError),
    openNetworkSettings: () => activator.openNetworkSettings({}),
  },
  bridgeUtils,
  device: {...forward('TuyaDeviceModule', 'send', 'removeDevice'), ...deviceListener},
  home: forward('TuyaHomeModule', 'getHomeDetail', 'queryRoomList', 'updateHome', 'dismissHome', 'sortRoom'),
  homeDataManager: forward('TuyaHomeDataManagerModule', 'getRoomDeviceList'),
  homeManager: forward('TuyaHomeManagerModule', 'queryHomeList', 'createHome', 'joinFamily'),
  homeMember: forward('TuyaHomeMemberModule', 'queryMemberList', 'addMember', 'removeMember'),
  ota: {
    getOtaInfo: ota.getOtaInfo,
    /** The update goes on by itself; what is returned ends only the news of it. */
    startOta: (
      update: {devId: string},
      onSuccess: OtaListener,
      onFailure: OtaListener,
      onProgress: OtaListener,
    ): TuyaSubscription => {
      ota.startOta(update).catch(() => onFailure({type: 'onFailure'}));
      const listeners = new Map(Object.entries({onSuccess, onFailure, onProgress}));
      const name = bridgeUtils.bridge(bridgeUtils.HARDWAREUPGRADELISTENER, update.devId);
      return bridgeUtils.addEvent<OtaEvent>(name, event => listeners.get(event.type)?.(event));
    },
  },
  timer: forward(
    'TuyaTimerModule',
    'addTimer',
    'getAllTimerList',
    'updateTimerStatus',
    'getTimerList',
    'updateTimer',
    'updateCategoryTimerStatus',
  ),
  user: {
    loginWithUid: user.loginWithUid,
    loginWithEmail: user.loginWithEmail,
    logout: user.logout,
    getCurrentUserWithUid: () => currentUser('uid'),
    getCurrentUser: () => currentUser('email'),
  },
};

export const {getDPLog} = forward('TuyaDeviceModule', 'getDPLog');

/** The user who has signed in; null if that was not by this kind of name. */
async function currentUser(by: keyof TuyaUser) {
  const current = await user.getCurrentUser();
  return current?.[by] ? current : null;
}
