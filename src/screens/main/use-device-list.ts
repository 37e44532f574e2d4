import {useFocusEffect} from '@react-navigation/native';
import {useUnit} from 'effector-react';
import {useCallback} from 'react';
import {$devicesConfig, useGetDevicesConfig} from '@/entities/catalogue';
import {lookAtDeviceList, useDevices, useGetDevices} from '@/entities/device';
import {useRooms} from '@/entities/room';
import {fetchTuyaDevice, useSyncTuyaAccountWithUid} from '@/entities/tuya';
import {useWait} from '@/shared/api/query';
import {snackOnFailure} from '@/shared/api/snack-on-failure';

const onError = snackOnFailure('Ошибка загрузки списка устройств. Попробуйте ещё раз.');

/** The account's devices and rooms: at once what the phone keeps of them, then what the cloud says. */
export const useDeviceList = () => {
  const devices = useDevices();
  const listed = useGetDevices({onError, meta: {isPressed: devices.length === 0}});
  const {rooms, refetch: refetchRooms} = useRooms();
  // Meanwhile the owner of a shared device may have taken it back, or another phone have put one into a new room.
  const look = useCallback(async () => {
    if (await lookAtDeviceList()) refetchRooms({cancelRefetch: false});
  }, [refetchRooms]);
  useFocusEffect(useCallback(() => void look(), [look]));
  const catalogue = useGetDevicesConfig({modelIds: devices.map(({model}) => model)});
  const isCatalogueAwaited = useUnit($devicesConfig) === null && !catalogue.isFetched;
  const wait = useWait(listed, devices.length > 0);
  useSyncTuyaAccountWithUid(devices.some(({protocol}) => protocol === 'TUYA'));

  return {
    devices,
    rooms,
    // Only the cloud can say that there are no devices. Those that it lists open once their catalogue has come.
    isLoading:
      wait.isLoading || (listed.data !== undefined && devices.some(({model}) => model) && isCatalogueAwaited),
    onRetry: wait.onRetry,
    refresh: () => {
      fetchTuyaDevice();
      return Promise.all([listed.refetch(), refetchRooms()]);
    },
  };
};
