import {useGetDevicesConfig} from '@/entities/catalogue';
import {useDevices, useGetDevices} from '@/entities/device';
import {useRooms} from '@/entities/room';
import {fetchTuyaDevice, useSyncTuyaAccountWithUid} from '@/entities/tuya';
import {snackOnFailure} from '@/shared/api/snack-on-failure';

const onError = snackOnFailure('Ошибка загрузки списка устройств. Попробуйте ещё раз.');

/** The devices and rooms of the account, as the cloud has them. */
export const useHome = () => {
  const devices = useDevices();
  const listed = useGetDevices({onError});
  const {rooms, ...roomList} = useRooms();
  const modelIds = devices.map(({model}) => model);
  const catalogue = useGetDevicesConfig({modelIds});
  useSyncTuyaAccountWithUid(devices.some(({protocol}) => protocol === 'TUYA'));

  // A new list has the catalogue read: until then no device can be opened.
  const isCatalogueAwaited = listed.isSuccess && devices.length > 0 && catalogue.isPending;

  return {
    devices,
    rooms,
    isLoading: listed.isLoading || roomList.isLoading || isCatalogueAwaited,
    refresh: () => {
      fetchTuyaDevice();
      return Promise.all([listed.refetch(), roomList.refetch()]);
    },
  };
};
