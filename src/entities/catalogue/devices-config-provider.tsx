import {useQueryClient} from '@tanstack/react-query';
import {useUnit} from 'effector-react';
import {type PropsWithChildren, useEffect, useMemo, useRef} from 'react';
import {useDevices} from '@/entities/device';
import {snackOnFailure} from '@/shared/api/snack-on-failure';
import {$devicesConfig} from './config-store';
import {DeviceConfigContext} from './lookups';
import {DEVICES_CONFIG_QUERY_KEYS, useGetDevicesConfig} from './queries';
import {createDeviceTables} from './tables';

/** Tells the pages below what the catalogue says of the account's models, and reads it again when the devices change. */
export const DevicesConfigProvider = ({children}: PropsWithChildren) => {
  useFreshCatalogue();
  const catalogue = useUnit($devicesConfig);
  const tables = useMemo(() => createDeviceTables(catalogue), [catalogue]);
  return <DeviceConfigContext value={tables}>{children}</DeviceConfigContext>;
};

const onError = snackOnFailure('Ошибка загрузки конфигурации устройств. Попробуйте ещё раз.');

const useFreshCatalogue = () => {
  const devices = useDevices();
  const served = useRef(devices);
  const client = useQueryClient();
  const modelIds = devices.map(({model}) => model);
  const {refetch} = useGetDevicesConfig({modelIds, onError});

  useEffect(() => {
    if (devices === served.current) return;
    served.current = devices;
    if (devices.every(({model}) => !model)) return;
    // Without an answer so far, the new request would join the one under way, which asks for the models of before.
    client.cancelQueries({queryKey: DEVICES_CONFIG_QUERY_KEYS.list()});
    refetch();
  }, [devices, client, refetch]);
};
