import {commandsApi} from '@/shared/api';
import {type Answer, queryHook} from '@/shared/api/query';

export const COMMANDS_WI_FI_QUERY_KEYS = {
  all: ['commands'],
  state: (deviceId: string) => ['commands', 'state', deviceId],
  kettleState: (deviceId: string) => ['commands', 'kettleState', deviceId],
  firmwareUpdateStatus: (deviceId: string) => ['commands', 'firmwareUpdateStatus', deviceId],
  firmwareUpdateVersion: (deviceId: string) => ['commands', 'firmwareUpdateVersion', deviceId],
};

type OfDevice = {userDeviceId: string};

// States are read every few seconds, and never twice: they go past the cache of requests.
export const readState = async (userDeviceId: string) =>
  (await commandsApi.getV1CommandsState({userDeviceId})).data;

export const readKettleState = async (userDeviceId: string) =>
  (await commandsApi.getV1CommandsKettleReadState({userDeviceId})).data;

/** How much of the firmware the appliance has got, up to 100. */
export const readFirmwarePercent = async (userDeviceId: string) =>
  (await commandsApi.getV1CommandsOtaProgress({userDeviceId})).data.percent ?? 0;

export const readFirmwareVersions = async (userDeviceId: string) =>
  (await commandsApi.getV1CommandsFirmwareVersion({userDeviceId})).data;

// The app itself uses `useGetState` and `useGetFirmwareUpdateVersion`; the others are for callers of their own. Pages read by
// the functions above.
const reads = <Body>(
  key: Exclude<keyof typeof COMMANDS_WI_FI_QUERY_KEYS, 'all'>,
  read: (of: OfDevice) => Promise<Answer<Body>>,
) =>
  queryHook(({userDeviceId}: OfDevice) => ({
    queryKey: COMMANDS_WI_FI_QUERY_KEYS[key](userDeviceId),
    queryFn: () => read({userDeviceId}),
  }));

export const useGetState = reads('state', of => commandsApi.getV1CommandsState(of));
export const useGetKettleState = reads('kettleState', of => commandsApi.getV1CommandsKettleReadState(of));
export const useGetFirmwareUpdateVersion = reads('firmwareUpdateVersion', of =>
  commandsApi.getV1CommandsFirmwareVersion(of),
);
export const useGetFirmwareUpdateStatus = reads('firmwareUpdateStatus', of =>
  commandsApi.getV1CommandsOtaProgress(of),
);
