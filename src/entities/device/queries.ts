/*
 * Reads the device list, the history of a device and the users it is shared with, each under a key
 * that the mutations can make stale. The list is also mapped and put into the device store, from
 * which the pages take it.
 */
import {deviceApi} from '@/shared/api';
import {PAGE_SIZE, pagedQueryHook, queryHook} from '@/shared/api/query';
import {replaceDevices} from './device-model';
import {mapUsersDevicesToLocalDevices} from './local-device';
import {DEVICES_QUERY_KEYS} from './query-keys';

type OfDevice = {deviceId: string};

/** Fills the list that `useDevices` reads. */
export const useGetDevices = queryHook(({isDisabled}: {isDisabled?: boolean}) => ({
  queryKey: DEVICES_QUERY_KEYS.list(),
  queryFn: () => deviceApi.getV1Devices(),
  fills: ({devices}) => replaceDevices(mapUsersDevicesToLocalDevices(devices)),
  enabled: !isDisabled,
  staleTime: 0,
  gcTime: 0,
}));

/**
 * The key begins with that of `history()`, so making that one stale reaches the history of each
 * device.
 */
export const useGetDeviceHistory = pagedQueryHook(({deviceId}: OfDevice) => ({
  queryKey: DEVICES_QUERY_KEYS.deviceHistory(deviceId),
  queryFn: offset => deviceApi.getV1DevicesHistory({deviceId, offset, limit: PAGE_SIZE}),
  itemsOf: ({history}) => history,
  staleTime: 0,
}));

export const useGetDevicesShareUsers = queryHook(({deviceId}: OfDevice) => ({
  queryKey: DEVICES_QUERY_KEYS.shareUsers(deviceId),
  queryFn: () => deviceApi.getV1DevicesShareUsers({deviceId}),
  staleTime: 0,
}));
