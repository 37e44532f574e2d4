/** By the catalogue's names of the commands. */
export type GatewayNames = Partial<Record<string, string>>;

/** Requests to the cloud, by the names that the commands have over Bluetooth. Each takes the device and values. */
export type CloudCommands = {
  reads: Partial<Record<string, (userDeviceId: string) => Promise<object>>>;
  /** Only the success of these counts. A person has asked for them, and hears when they fail. */
  orders: Partial<Record<string, (body: never) => Promise<unknown>>>;
};

/**
 * How a family's commands are called where another than this phone carries them. The main screen's cards need it too:
 * keep the family's rules out of these files, or every start loads them.
 */
export type RemoteCommands = {
  /** Assumed, and to be confirmed with the gateway. */
  gateway: GatewayNames;
  /** Where a model has names of its own. */
  gatewayByModel?: Partial<Record<string, GatewayNames>>;
  /** For the models that keep a connection to the cloud. */
  cloud?: CloudCommands;
};
