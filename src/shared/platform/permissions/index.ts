import {Alert, type Permission as NativePermission, PermissionsAndroid} from 'react-native';
import {device} from '../device';
import type {Permission, PermissionStatus, Permissions, Rationale} from './types';

export type {Permission, PermissionStatus, Permissions, Rationale} from './types';

type Row = {native: NativePermission; from?: number; upTo?: number; otherwise?: PermissionStatus};

const {PERMISSIONS, RESULTS} = PermissionsAndroid;

/** The API levels on which Android knows a permission, and what counts on the others. */
const table: Record<Permission, Row> = {
  fineLocation: {native: PERMISSIONS.ACCESS_FINE_LOCATION},
  coarseLocation: {native: PERMISSIONS.ACCESS_COARSE_LOCATION},
  bluetoothScan: {native: PERMISSIONS.BLUETOOTH_SCAN, from: 31, otherwise: 'granted'},
  bluetoothConnect: {native: PERMISSIONS.BLUETOOTH_CONNECT, from: 31, otherwise: 'granted'},
  notifications: {native: PERMISSIONS.POST_NOTIFICATIONS, from: 33, otherwise: 'granted'},
  readStorage: {native: PERMISSIONS.READ_EXTERNAL_STORAGE, upTo: 32},
  writeStorage: {native: PERMISSIONS.WRITE_EXTERNAL_STORAGE, upTo: 32},
  gallery: {native: PERMISSIONS.READ_MEDIA_IMAGES, from: 33},
};

const statuses: Record<string, PermissionStatus> = {
  [RESULTS.GRANTED]: 'granted',
  [RESULTS.DENIED]: 'denied',
  [RESULTS.NEVER_ASK_AGAIN]: 'blocked',
};

export const permissions: Permissions = {
  check: names =>
    collect(names, async name =>
      (await PermissionsAndroid.check(table[name].native)) ? 'granted' : 'denied',
    ),
  request: async (names, rationale) => {
    const known = names.filter(isKnown);
    if (rationale && (await isAnyMissing(known))) await explain(rationale);
    const answers = known.length
      ? await PermissionsAndroid.requestMultiple(known.map(name => table[name].native))
      : undefined;
    return collect(names, async name => statuses[answers?.[table[name].native] ?? ''] ?? 'denied');
  },
};

const isKnown = (name: Permission) => {
  if (device.os === 'ios') return false;
  const {from = 0, upTo = Number.POSITIVE_INFINITY} = table[name];
  return device.apiLevel >= from && device.apiLevel <= upTo;
};

// iOS asks by itself when a right is first used.
async function collect<P extends Permission>(names: P[], read: (name: P) => Promise<PermissionStatus>) {
  const rows = names.map(async name => [name, isKnown(name) ? await read(name) : absent(name)] as const);
  return Object.fromEntries(await Promise.all(rows)) as Record<P, PermissionStatus>;
}

const absent = (name: Permission) =>
  device.os === 'ios' ? 'granted' : (table[name].otherwise ?? 'unavailable');

const isAnyMissing = async (names: Permission[]) => {
  const held = await Promise.all(names.map(name => PermissionsAndroid.check(table[name].native)));
  return held.includes(false);
};

const explain = ({title, message, buttonPositive}: Rationale) =>
  new Promise<void>(done =>
    Alert.alert(title, message, [{text: buttonPositive, onPress: () => done()}], {onDismiss: done}),
  );
