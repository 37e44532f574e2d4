import {deviceApi, isTemporary} from '@/shared/api';
import {queryHook} from '@/shared/api/query';
import {updateDevicesConfig} from './config-store';

export const DEVICES_CONFIG_QUERY_KEYS = {
  all: ['devices-config'],
  list: () => ['devices-config', 'list'],
  categories: () => ['devices-config', 'categories'],
};

/**
 * What the cloud knows of these models. It is read by `refetch` alone, and again while the cloud is in trouble. All callers
 * share one answer, whichever models they name.
 */
export const useGetDevicesConfig = queryHook(({modelIds}: {modelIds: string[]}) => ({
  queryKey: DEVICES_CONFIG_QUERY_KEYS.list(),
  queryFn: () => deviceApi.getV1DevicesConfiguration({modelIds: modelIds.filter(Boolean)}),
  fills: updateDevicesConfig,
  enabled: ({state}) => isTemporary(state.error),
  staleTime: 0,
  gcTime: 0,
}));

/** All models that there are. */
export const useGetDevicesCategories = queryHook(({isDisabled}: {isDisabled?: boolean}) => ({
  queryKey: DEVICES_CONFIG_QUERY_KEYS.categories(),
  queryFn: () => deviceApi.getV1DevicesCategories(),
  enabled: !isDisabled,
  staleTime: 0,
  gcTime: 300_000,
}));
