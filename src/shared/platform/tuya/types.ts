/** The Tuya platform's own SDK, as far as the app uses it. Its names and shapes are the platform's. */
export type Tuya = {
  user: {
    loginWithUid(account: {uid: string; password: string; countryCode: string}): Promise<void>;
    logout(): Promise<void>;
    /** Null when nobody has signed in by uid. */
    getCurrentUserWithUid(): Promise<TuyaUser | null>;
  };
  homeManager: {queryHomeList(): Promise<TuyaHome[]>};
  home: {getHomeDetail(home: {homeId: number}): Promise<{deviceList?: TuyaDeviceBean[]}>};
  device: {
    /** `command` goes from data-point id to value. The device reports the change by itself. */
    send(order: {devId: string; command: Record<string, unknown>}): Promise<void>;
    /** A second listener for the same device takes the place of the first. */
    registerDevListener(
      device: {devId: string},
      type: 'onDpUpdate',
      listener: (event: TuyaDeviceEvent) => void,
    ): Promise<void>;
    unRegisterDeviceListener(devId: string): Promise<void>;
  };
};

/** `username` is the uid that was signed in with. */
export type TuyaUser = {uid: string; email: string; username: string};

export type TuyaHome = {homeId: number; admin: boolean};

export type TuyaDeviceBean = {
  devId: string;
  productId: string;
  /** JSON: the data points that the product has. */
  schema: string;
  /** From data-point id to value. */
  dps?: Record<string, unknown>;
  isOnline: boolean;
};

export type TuyaDeviceEvent = {
  devId: string;
  type: 'onDpUpdate' | 'onStatusChanged' | 'onNetworkStatusChanged' | string;
  /** With "onDpUpdate": JSON, from data-point id to the new value. */
  dpStr?: string;
  /** With "onStatusChanged"; the text "0" is offline. */
  online?: boolean | string;
  /** With "onNetworkStatusChanged": whether the phone has a network. */
  status?: boolean;
};
