import {devicesApi} from '@/shared/api';
import {queryHook} from '@/shared/lib/query';
import {updateDevicesConfig} from './config-store';

export const DEVICES_CONFIG_QUERY_KEYS = {
  all: ['devices-config'],
  list: () => ['devices-config', 'list'],
  categories: () => ['devices-config', 'categories'],
};

type Configuration = {modelIds: string[]; isDisabled?: boolean};

/** What the cloud knows of these models. There is one such query, whichever models it asks for. */
export const useGetDevicesConfig = queryHook(({modelIds, isDisabled}: Configuration) => ({
  queryKey: DEVICES_CONFIG_QUERY_KEYS.list(),
  queryFn: () => devicesApi.getV1DevicesConfiguration({modelIds}),
  fills: updateDevicesConfig,
  enabled: !isDisabled && modelIds.length > 0,
  staleTime: 0,
  gcTime: 0,
}));

/** All models that there are. */
export const useGetDevicesCategories = queryHook(({isDisabled}: {isDisabled?: boolean}) => ({
  queryKey: DEVICES_CONFIG_QUERY_KEYS.categories(),
  queryFn: () => devicesApi.getV1DevicesCategories(),
  enabled: !isDisabled,
  staleTime: 0,
  gcTime: 300_000,
}));
