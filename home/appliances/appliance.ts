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
  disconnected?(): void;
  read?(characteristic: string): Buffer;
  write(characteristic: string, bytes: Buffer, notify: Notify): void;
};
