import type {ConnectionState, Reply, Values} from '@/shared/ble';

/** The way to an appliance, whatever carries the commands. It is a new object only when something of it has changed. */
export type Link = {
  deviceId: string;
  carrier: 'bluetooth' | 'gateway' | 'cloud';
  state: ConnectionState;
  /** Whether a command would go out now: the link is ready, and the model has the command. */
  can(command: string): boolean;
  /**
   * The catalogue's name of the command, and the values that it takes. Null when the appliance could not be asked or did
   * not answer: nothing has changed then, and nothing need be said. Never rejects; several may be under way.
   */
  send(command: string, values?: Values): Promise<Partial<Reply> | null>;
  /** Does nothing where there is no connection to lose. */
  reconnect(): Promise<void>;
  /** Keeps the connection until the end that it returns is called, even when the appliance's pages have gone. */
  keep(): () => void;
  /** How often the appliance's state is worth reading, in ms. */
  readEvery: number;
  /** The first reading does not wait for a period to pass. */
  readsAtOnce?: boolean;
};
