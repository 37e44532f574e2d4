/** The native half of the Tuya platform's SDK. Its names and shapes are the platform's. */
export type TuyaBridge = {
  call<M extends keyof TuyaModules, O extends keyof TuyaModules[M]>(
    module: M,
    operation: O,
    ...values: Values<TuyaModules[M][O]>
  ): Promise<Answer<TuyaModules[M][O]>>;
  /** Hears the native events of one name until the subscription is removed. */
  on<Event>(name: string, listener: (event: Event) => void): TuyaSubscription;
};

export type Values<Operation> = Operation extends (...values: infer V) => unknown ? V : never;
export type Answer<Operation> = Operation extends (...values: never) => infer A ? A : never;

export type TuyaSubscription = {remove(): void};

/** Handed on as they come: the app has no use for them so far. */
type Unused = (...values: unknown[]) => unknown;

/** What each native module does. Every answer comes later, or fails. */
export type TuyaModules = {
  TuyaActivatorModule: BluetoothActivators & {
    startBluetoothScan(): TuyaScanAnswer;
    getTokenByHomeId(homeId: number): string;
    /** Settles once an appliance has joined the network, at the latest after `time` seconds. */
    startConfigWiFi(network: TuyaNetwork & {time: number; token: string; type: 'TY_EZ'}): {devId: string};
    getCurrentWifi: Unused;
    initActivator: Unused;
    openNetworkSettings: Unused;
    stopConfig: Unused;
  };
  /** These two stand in for the activator on iOS. */
  TuyaBLEActivatorModule: {initSingleBleActivator: Unused; initActivator: Unused};
  TuyaBLEScannerModule: {startBluetoothScan: Unused};
  TuyaDeviceModule: {
    /** `command` goes from data-point id to value. The device reports the change by itself. */
    send(order: {devId: string; command: Record<string, unknown>}): void;
    /** From now on the device's events arrive. */
    registerDevListener(device: {devId: string}, type: 'onDpUpdate'): void;
    unRegisterDeviceListener(devId: string): void;
    removeDevice(device: {devId: string}): void;
    getDPLog(question: {devId: string; dpIds: number[]; offset: number; limit: number}): TuyaDataPointLog;
    getOtaInfo: Unused;
    startOta: Unused;
  };
  TuyaHomeModule: {
    getHomeDetail(home: {homeId: number}): {deviceList?: TuyaDeviceBean[]};
    queryRoomList: Unused;
    updateHome: Unused;
    dismissHome: Unused;
    sortRoom: Unused;
  };
  TuyaHomeDataManagerModule: {getRoomDeviceList: Unused};
  TuyaHomeManagerModule: {queryHomeList(): TuyaHome[]; createHome: Unused; joinFamily: Unused};
  TuyaHomeMemberModule: {
    queryMemberList(home: unknown): TuyaMember[];
    addMember: Unused;
    removeMember: Unused;
  };
  TuyaTimerModule: {
    addTimer(timer: TuyaTimerRequest): void;
    getAllTimerList(question: {devId: string; taskName: ''; timerDeviceType: 'DEVICE'}): TuyaTimerList;
    updateTimerStatus(change: TuyaTimerStatusRequest): void;
    getTimerList: Unused;
    updateTimer: Unused;
    updateCategoryTimerStatus: Unused;
  };
  TuyaUserModule: {
    loginWithUid(account: {uid: string; password: string; countryCode: string}): void;
    loginWithEmail(account: {email: string; password: string; countryCode: string}): void;
    logout(): void;
    getCurrentUser(): TuyaUser | null;
  };
};

/** `devId` is the scanned `uuid`; `homeId` is 0 when no home is known. */
type BluetoothActivators = {
  initBluetoothSingleModeActivator(device: {devId: string; homeId: number}): TuyaActivationResult;
  initBluetoothDualModeActivator(device: TuyaNetwork & {devId: string; homeId: number}): TuyaActivationResult;
  initSingleModeActivator: Unused;
};

type TuyaNetwork = {ssid: string; password: string};

export type TuyaScanAnswer = {productId: string; uuid: string; address: string};

export type TuyaActivationResult = {devId: string; mac: string};

/** `username` is the uid that was signed in with. Any of them may be empty. */
export type TuyaUser = {uid: string; email: string; username: string};

export type TuyaHome = {homeId: number; admin: boolean; dealStatus?: number};

type TuyaMember = {admin: boolean; username: string; id: number; dealStatus: number};

export type TuyaDeviceBean = {
  devId: string;
  productId: string;
  /** JSON: the data points that the product has. */
  schema: string;
  /** From data-point id to value. */
  dps?: Record<string, unknown>;
  isOnline: boolean;
  name: string;
  mac: string;
  /** The software's version. */
  verSw: string;
  roomId: number;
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

export type TuyaDataPointLog = {dps: {dpId: number; value: unknown; timeStr: string}[]};

/** `loops` has a sign for each weekday, Sunday first; `time` is HH:mm; `dps` goes from data-point id to value. */
export type TuyaTimerRequest = {
  aliasName: string;
  appPush: boolean;
  devId: string;
  dps: Record<number, unknown>;
  loops: string;
  status: number;
  taskName: string;
  time: string;
  timerDeviceType: 'DEVICE';
};

export type TuyaTimerStatusRequest = {
  devId: string;
  timerDeviceType: 'DEVICE';
  ids: string[];
  timerUpdate: 'OPEN' | 'CLOSE' | 'DELETE';
};

export type TuyaTimer = Pick<TuyaTimerRequest, 'time' | 'loops' | 'dps'> & {
  id: string;
  status: boolean | number;
};

/** The first group holds the device's own timers. */
export type TuyaTimerList = {timers?: TuyaTimer[]}[];
