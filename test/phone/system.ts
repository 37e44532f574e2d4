/*
 * Answers the app's calls to Android and to the native modules it is built with, largely with
 * constants: an active app, one screen size, permissions granted, a default Firebase app without
 * remote values. The alert dialog is the part that works both ways. What the app shows there
 * becomes a Question at the end of the array that the caller passed in, and pressing one of its
 * buttons calls the app back as Android would.
 */
import {randomBytes, randomUUID} from 'node:crypto';
import type {Played} from './native-modules';
import {SCREEN} from './views';

const ANDROID_14 = 34;

/** Of the system to whoever holds the phone: closed by pressing one of its buttons. */
export type Question = {press: (button: string) => void};

/**
 * Android's own numbers for the buttons of a dialog. React Native compares the number that comes
 * back with these constants, so getConstants and press have to take them from the same object.
 */
const keys = {buttonPositive: -1, buttonNegative: -2, buttonNeutral: -3};
type Key = keyof typeof keys;

/** Android itself, and the services that the app is built with: no more than the journeys meet. */
export const playSystem = (questions: Question[]): Played => ({
  AppState: {
    getConstants: () => ({initialAppState: 'active'}),
    getCurrentAppState: (done: (state: object) => void) => done({app_state: 'active'}),
  },
  PlatformConstants: {
    getConstants: () => ({Version: ANDROID_14, reactNativeVersion: {major: 0, minor: 85, patch: 3}}),
  },
  DeviceInfo: {
    getConstants: () => {
      // With a scale of 1 a point is a pixel, so the 392 by 816 of SCREEN holds in both units.
      const size = {...SCREEN, scale: 1, fontScale: 1};
      return {Dimensions: {window: size, screen: size}};
    },
  },
  PermissionsAndroid: {checkPermission: async () => true},
  DialogManagerAndroid: {
    getConstants: () => ({buttonClicked: 'clicked', ...keys}),
    showAlert: (texts: Record<Key, string>, _fail: unknown, done: (action: string, key: number) => void) => {
      const press = (button: string) => {
        // Looks up the slot by its text: if buttonNegative says "Отмена", pressing "Отмена" ends
        // in done('clicked', -2). Should two slots bear the same text, the first in the order of
        // keys wins.
        const key = (Object.keys(keys) as Key[]).find(name => texts[name] === button);
        if (!key) throw new Error(`The question has no button "${button}": ${JSON.stringify(texts)}`);
        done('clicked', keys[key]);
      };
      questions.push({press});
    },
  },
  RNDeviceInfo: {
    appName: 'Hestral',
    appVersion: '1.0.10',
    deviceId: 'phone',
    systemVersion: '14',
    isLocationEnabled: async () => true,
    getInstallerPackageName: async () => 'com.android.vending',
    isEmulator: async () => false,
  },
  ExponentConstants: {manifest: null, name: null, appOwnership: null},
  ExpoCrypto: {
    randomUUID,
    // Fills the caller's own array in place; its length is the number of bytes, as an element of a
    // Uint8Array is one byte.
    getRandomValues: (array: Uint8Array) => void array.set(randomBytes(array.length)),
  },
  RNGestureHandlerModule: {install: () => true},
  NativeRNFBTurboApp: {
    getConstants: () => ({NATIVE_FIREBASE_APPS: [{appConfig: {name: '[DEFAULT]'}, options: {}}]}),
  },
  NativeRNFBTurboMessaging: {hasPermission: async () => 1, getToken: async () => 'token'},
  NativeRNFBTurboConfig: {
    fetchAndActivate: async () => ({result: true, constants: {values: {}}}),
    setConfigSettings: async () => ({constants: {values: {}}}),
  },
});
