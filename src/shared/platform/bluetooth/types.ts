export type AdapterState = 'on' | 'off' | 'unauthorized' | 'unsupported' | 'resetting' | 'unknown';

export type Advertisement = {
  /** The MAC address on Android, an identifier of the phone's own on iOS. */
  id: string;
  /** The MAC address, where the phone tells it: an iPhone never does. */
  address?: string;
  name?: string;
  /** Base64. */
  manufacturerData?: string;
};

/** Bytes travel as base64; service and characteristic ids are lower-case UUIDs. */
export type Peripheral = Advertisement & {
  isConnected(): Promise<boolean>;
  /** Rejects when the appliance does not come within some seconds. */
  connect(): Promise<void>;
  discover(): Promise<void>;
  services(): Promise<string[]>;
  characteristics(service: string): Promise<string[]>;
  read(service: string, characteristic: string): Promise<string>;
  /** With response. */
  write(service: string, characteristic: string, value: string): Promise<void>;
  /** Ends with `cancelTransaction` of the central, or by itself with an error. */
  monitor(
    service: string,
    characteristic: string,
    transaction: string,
    listener: (error: Error | null, value: string) => void,
  ): void;
  onDisconnected(listener: () => void): () => void;
  cancelConnection(): Promise<void>;
};

export type BluetoothCentral = {
  /** Reports the current state at once, then each change. */
  onState(listener: (state: AdapterState) => void): () => void;
  /**
   * One scan at a time: a new one takes the place of the old. Every advertisement is reported, repeated ones too. An
   * error ends the scan.
   */
  startScan(listener: (error: Error | null, peripheral?: Peripheral) => void): void;
  stopScan(): void;
  /** Those of these, by id or address, that have been heard since the app started, gone or not. */
  known(ids: string[]): Promise<Peripheral[]>;
  cancelTransaction(transaction: string): void;
};
