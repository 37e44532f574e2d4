/*
 * Tells where permissions stand and asks for them, by Android's own answers or by fixed ones.
 * `check` and `request` both end in `collect`, which reads a status only for names that `isKnown`
 * accepts on this device and takes the answer of `absent` for the others. `request` puts the
 * rationale first where Android finds one due, then asks for all known names in one call.
 */
import {
  type Permission as NativePermission,
  PermissionsAndroid,
  type TurboModule,
  TurboModuleRegistry,
} from 'react-native';
import {alert} from '../alert';
import {deviceInfo} from '../device';
import type {Permission, PermissionStatus, Permissions, Rationale} from './types';

export type {Permission, PermissionStatus, Rationale} from './types';

/**
 * `from` and `upTo` both belong to the range. Outside it `otherwise` counts, or "unavailable" if
 * that is left out.
 */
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
};

const statuses: Record<string, PermissionStatus> = {
  [RESULTS.GRANTED]: 'granted',
  [RESULTS.DENIED]: 'denied',
  [RESULTS.NEVER_ASK_AGAIN]: 'blocked',
};

export const permissions: Permissions = {
  // Android's check knows only yes or no, so a blocked permission is told as "denied" here;
  // "blocked" comes only from `request`.
  check: names =>
    collect(names, async name =>
      (await PermissionsAndroid.check(table[name].native)) ? 'granted' : 'denied',
    ),
  request: async (names, rationale) => {
    const known = names.filter(isKnown).map(name => table[name].native);
    // Read from left to right: without a rationale, or when none is due, nothing is explained.
    // Only an explanation that the user declines or dismisses keeps Android's question from
    // coming.
    const isAsked = !rationale || !(await isExplanationDue(known)) || (await explain(rationale));
    const answers = isAsked && known.length ? await PermissionsAndroid.requestMultiple(known) : undefined;
    // Where nothing was asked there is no answer to look up, and a known name becomes "denied".
    // Names that Android doesn't know keep their fixed answer.
    return collect(names, async name => statuses[answers?.[table[name].native] ?? ''] ?? 'denied');
  },
};

/**
 * At API level 33 `readStorage` is past its 32 and becomes "unavailable"; at 30 `bluetoothScan` is
 * before its 31 and counts as "granted".
 */
const isKnown = (name: Permission) => {
  if (deviceInfo.os === 'ios') return false;
  const {from = 0, upTo = Number.POSITIVE_INFINITY} = table[name];
  return deviceInfo.apiLevel >= from && deviceInfo.apiLevel <= upTo;
};

// iOS asks by itself when a right is first used.
async function collect<P extends Permission>(names: P[], read: (name: P) => Promise<PermissionStatus>) {
  const rows = names.map(async name => [name, isKnown(name) ? await read(name) : absent(name)] as const);
  return Object.fromEntries(await Promise.all(rows)) as Record<P, PermissionStatus>;
}

const absent = (name: Permission) =>
  deviceInfo.os === 'ios' ? 'granted' : (table[name].otherwise ?? 'unavailable');

type Explaining = TurboModule & {
  shouldShowRequestPermissionRationale(permission: NativePermission): Promise<boolean>;
};

/** Android judges it by what the user has answered before. React Native asks it only for requests of one permission. */
const isExplanationDue = async (permissions: NativePermission[]) => {
  const android = TurboModuleRegistry.get<Explaining>('PermissionsAndroid');
  // Without the native module each entry is undefined, which is not `true`: no explanation is due
  // then, nor for an empty list.
  const due = permissions.map(permission => android?.shouldShowRequestPermissionRationale(permission));
  return (await Promise.all(due)).includes(true);
};

/** Whether the user goes on to Android's own question. */
const explain = ({title, message, buttonPositive, buttonNegative}: Rationale) =>
  new Promise<boolean>(done =>
    alert(
      title,
      message,
      [
        ...(buttonNegative ? [{text: buttonNegative, onPress: () => done(false)}] : []),
        {text: buttonPositive, onPress: () => done(true)},
      ],
      {onDismiss: () => done(false)},
    ),
  );
