import type {Values} from '../cloud/catalogue/layout';

/** Tells what the appliance says on a characteristic. */
export type Notify = (characteristic: string, bytes: Buffer) => void;

/** An appliance in reach of the phone's radio. */
export type Appliance = {
  address: string;
  /** The advertised name: the hardware model. */
  name: string;
  manufacturerData?: Buffer;
  /** Switched off or carried away: it neither advertises nor answers. */
  isInReach: boolean;
  /** Service → its characteristics. */
  services: Record<string, string[]>;
  /** That is connected. It takes one at a time, and the others don't hear of it meanwhile. */
  phone?: object;
  /** The phone has begun to listen to a characteristic. */
  listened?(characteristic: string, notify: Notify): void;
  disconnected?(): void;
  /** Its button is held until it waits to be paired anew. */
  forgetPhones?(): void;
  read?(characteristic: string): Buffer;
  write(characteristic: string, bytes: Buffer, notify: Notify): void;
  /** What a gateway has it do: the catalogue's name of a command, and its values. */
  carryOut?(command: string, values: Values): Values | undefined;
};
