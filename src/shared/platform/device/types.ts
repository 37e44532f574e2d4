export type Device = {
  appName: string;
  appVersion: string;
  /** The phone's model identifier. */
  model: string;
  /** The browser stands in for an Android phone. */
  os: 'android' | 'ios';
  osVersion: string;
  /** Android's API level; 0 on iOS. */
  apiLevel: number;
  /** Where the app was installed from, such as "AppStore", "TestFlight" or "Other". */
  installer(): Promise<string>;
  /** The app's page in the store of this kind of phone. */
  storePage: string;
  isEmulator(): Promise<boolean>;
  /** Minutes that the phone's clock is ahead of UTC. */
  utcOffset(): number;
  /** From the secure random source. */
  randomBytes(count: number): Uint8Array;
  uuid(): string;
};
