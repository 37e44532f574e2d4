import {useUnit} from 'effector-react';
import {$devicesConfig, useGetDevicesConfig} from '@/entities/catalogue';
import {useDevices, useGetDevices} from '@/entities/device';
import {useRooms} from '@/entities/room';
import {fetchTuyaDevice, useSyncTuyaAccountWithUid} from '@/entities/tuya';
import {snackOnFailure} from '@/shared/api/snack-on-failure';

const onError = snackOnFailure('Ошибка загрузки списка устройств. Попробуйте ещё раз.');

/** The account's devices and rooms: at once what the phone keeps of them, then what the cloud says. */
export const useDeviceList = () => {
  const devices = useDevices();
  const listed = useGetDevices({onError});
  const {rooms, refetch: refetchRooms} = useRooms();
  const catalogue = useGetDevicesConfig({modelIds: devices.map(({model}) => model)});
  const hasCatalogue = useUnit($devicesConfig) !== null || catalogue.isFetched;
  useSyncTuyaAccountWithUid(devices.some(({protocol}) => protocol === 'TUYA'));

  return {
    devices,
    rooms,
    // Only the cloud can say that there are no devices. Those there are open once the catalogue is there.
    isLoading: devices.length ? !hasCatalogue : !listed.data,
    refresh: () => {
      fetchTuyaDevice();
      return Promise.all([listed.refetch(), refetchRooms()]);
    },
  };
};
