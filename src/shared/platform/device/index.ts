/*
 * Gathers what the app asks about the phone and its own build. Plain values are read once, when
 * the module loads; the functions ask anew at each call.
 */
import {getRandomBytes, randomUUID} from 'expo-crypto';
import {Platform} from 'react-native';
import info from 'react-native-device-info';
import {config} from '@/shared/config';
import type {Device} from './types';

export const deviceInfo: Device = {
  appName: info.getApplicationName(),
  appVersion: info.getVersion(),
  model: info.getDeviceId(),
  os: Platform.OS === 'ios' ? 'ios' : 'android',
  osVersion: info.getSystemVersion(),
  apiLevel: Platform.OS === 'android' ? Platform.Version : 0,
  installer: () => info.getInstallerPackageName(),
  storePage: Platform.OS === 'ios' ? config.stores.appStore : config.stores.androidStore,
  isEmulator: () => info.isEmulator(),
  // Minutes ahead of UTC. JavaScript counts the other way round: at UTC+3 it gives -180, and this
  // 180.
  utcOffset: () => -new Date().getTimezoneOffset(),
  randomBytes: getRandomBytes,
  uuid: randomUUID,
};
