/*
 * Evens out the SDK's two native halves: callers use Android's names for operations and the
 * iPhone's names for fields. The place is looked up before a call and the answer renamed after it,
 * both by the operation's name; what has no entry passes unchanged.
 */
import type {TuyaModules} from './types';

/**
 * Pairs a module with one of its own operations, so a place that the types don't know fails to
 * compile.
 */
type Place = {[M in keyof TuyaModules]: [M, keyof TuyaModules[M]]}[keyof TuyaModules];

/** Pairing over Bluetooth has modules of its own on an iPhone. */
const placesOnIphone: Partial<Record<string, Place>> = {
  startBluetoothScan: ['TuyaBLEScannerModule', 'startBluetoothScan'],
  initBluetoothSingleModeActivator: ['TuyaBLEActivatorModule', 'initSingleBleActivator'],
  initBluetoothDualModeActivator: ['TuyaBLEActivatorModule', 'initActivator'],
  initSingleModeActivator: ['TuyaBLEActivatorModule', 'initActivator'],
};

/**
 * For a listed operation the given module is ignored: `initSingleModeActivator` goes to
 * `initActivator` of `TuyaBLEActivatorModule`.
 */
export const placeOnIphone = (module: string, operation: string): [module: string, operation: string] =>
  placesOnIphone[operation] ?? [module, operation];

type AndroidHome = {homeStatus?: number};
type AndroidMember = {admin: boolean; account: string; memberId: number; memberStatus: number};

/**
 * The parameter is `never` so that functions for different answers fit one table; the caller casts
 * to match.
 */
const renamings: Partial<Record<string, (answer: never) => unknown>> = {
  queryHomeList: (homes: AndroidHome[]) => homes.map(home => ({...home, dealStatus: home.homeStatus})),
  // Fields not named here are dropped, unlike those of a home.
  queryMemberList: (members: AndroidMember[]) =>
    members.map(({admin, account, memberId, memberStatus}) => ({
      admin,
      username: account,
      id: memberId,
      dealStatus: memberStatus,
    })),
};

/** What Android answers, with the names that an iPhone has for it. */
export const renameAndroidAnswer = (operation: string, answer: unknown) =>
  renamings[operation]?.(answer as never) ?? answer;
