import {commandsApi} from '@/shared/api';
import {queryHook} from '@/shared/api/query';

export const COMMANDS_WI_FI_QUERY_KEYS = {
  all: ['commands'],
  state: (deviceId: string) => ['commands', 'state', deviceId],
  kettleState: (deviceId: string) => ['commands', 'kettleState', deviceId],
  firmwareUpdateStatus: (deviceId: string) => ['commands', 'firmwareUpdateStatus', deviceId],
  firmwareUpdateVersion: (deviceId: string) => ['commands', 'firmwareUpdateVersion', deviceId],
};

type OfDevice = {userDeviceId: string};

/** The multicooker as it is now. For `useFocusPoll`, which needs no cache; so is the kettle. */
export const readState = async (userDeviceId: string) =>
  (await commandsApi.getV1CommandsState({userDeviceId})).data;

export const readKettleState = async (userDeviceId: string) =>
  (await commandsApi.getV1CommandsKettleReadState({userDeviceId})).data;

export const useGetState = queryHook(({userDeviceId}: OfDevice) => ({
  queryKey: COMMANDS_WI_FI_QUERY_KEYS.state(userDeviceId),
  queryFn: () => commandsApi.getV1CommandsState({userDeviceId}),
}));

export const useGetKettleState = queryHook(({userDeviceId}: OfDevice) => ({
  queryKey: COMMANDS_WI_FI_QUERY_KEYS.kettleState(userDeviceId),
  queryFn: () => commandsApi.getV1CommandsKettleReadState({userDeviceId}),
}));

export const useGetFirmwareUpdateVersion = queryHook(({userDeviceId}: OfDevice) => ({
  queryKey: COMMANDS_WI_FI_QUERY_KEYS.firmwareUpdateVersion(userDeviceId),
  queryFn: () => commandsApi.getV1CommandsFirmwareVersion({userDeviceId}),
}));

export const useGetFirmwareUpdateStatus = queryHook(({userDeviceId}: OfDevice) => ({
  queryKey: COMMANDS_WI_FI_QUERY_KEYS.firmwareUpdateStatus(userDeviceId),
  queryFn: () => commandsApi.getV1CommandsOtaProgress({userDeviceId}),
}));
