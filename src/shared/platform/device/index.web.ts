/*
 * Answers as an Android phone with fixed values, so shared code takes its Android paths in a
 * browser. The clock offset, random bytes and ids come from the browser itself.
 */
import {config} from '@/shared/config';
import type {Device} from './types';

export const deviceInfo: Device = {
  appName: 'corvane',
  appVersion: '1.0.10',
  model: 'Browser',
  os: 'android',
  osVersion: '14',
  apiLevel: 34,
  installer: async () => 'Other',
  storePage: config.stores.androidStore,
  isEmulator: async () => false,
  utcOffset: () => -new Date().getTimezoneOffset(),
  randomBytes: count => crypto.getRandomValues(new Uint8Array(count)),
  uuid: () => crypto.randomUUID(),
};
