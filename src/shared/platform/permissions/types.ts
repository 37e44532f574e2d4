export type Permission =
  | 'fineLocation'
  | 'coarseLocation'
  /** Android 12 and later; older ones find devices with the location permission. */
  | 'bluetoothScan'
  | 'bluetoothConnect'
  | 'notifications'
  /** Both up to Android 12L; "unavailable" later, where the picker needs none. */
  | 'readStorage'
  | 'writeStorage';

export type PermissionStatus = 'granted' | 'denied' | 'blocked' | 'limited' | 'unavailable';

/** What Android explains before it asks. */
export type Rationale = {title: string; message: string; buttonPositive: string; buttonNegative?: string};

export type Permissions = {
  check<P extends Permission>(names: P[]): Promise<Record<P, PermissionStatus>>;
  /** Asks for all of them in one dialog. */
  request<P extends Permission>(names: P[], rationale?: Rationale): Promise<Record<P, PermissionStatus>>;
};
