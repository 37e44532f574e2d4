import {useIsFocused} from '@react-navigation/native';
import {useRef} from 'react';
import {useGetDevicesShareLink, useGetDevicesShareUsers, useShareDeviceDeleteUser} from '@/entities/device';
import {ShareDeviceUsers} from '@/pages/share-device-users';
import {snackOnFailure} from '@/shared/api/snack-on-failure';
import {useRefreshing} from '@/shared/api/use-refreshing';
import {askToDelete} from '@/shared/lib/ask-to-delete';
import {alert} from '@/shared/platform/alert';
import {type SettingsRoutes, useMove} from '@/shared/routes';
import {useHeaderTitle} from '@/shared/ui/stack';

export const ShareDeviceUsersScreen = ({deviceId, deviceName}: SettingsRoutes['shareDeviceUsers']) => {
  useHeaderTitle(deviceName);
  const {data, isLoading, refetch} = useGetDevicesShareUsers({deviceId, onError: tellNoUsers});
  const {mutate: remove} = useShareDeviceDeleteUser({
    onSuccess: () => tellRemoved(() => void refetch()),
    onError: tellNotRemoved,
  });
  return (
    <ShareDeviceUsers
      {...useRefreshing(refetch)}
      {...useShareLink(deviceId)}
      users={data?.data.users}
      isLoading={isLoading}
      onUserDeletePress={userId =>
        askToDelete(
          'Удалить пользователя?',
          'Вы не сможете отменить действие и пользователя нужно будет приглашать снова',
          () => remove({deviceId, userId}),
        )
      }
    />
  );
};

/** Each press asks for a new link, and opens it unless the user has left the page by then. */
const useShareLink = (deviceId: string) => {
  const {to} = useMove<SettingsRoutes>();
  const {refetch, isFetching} = useGetDevicesShareLink({
    deviceId,
    onError: tellNoLink,
    meta: {isPressed: true},
  });
  const isFocused = useRef(true);
  isFocused.current = useIsFocused();
  const onSharePress = async () => {
    const {data, isSuccess} = await refetch();
    if (isSuccess && isFocused.current) to('shareDeviceSuccess', {shareUrl: data.data.sharingLink ?? ''});
  };
  return {onSharePress, isButtonLoading: isFetching};
};

const UNKNOWN = [400, 404];
const tellNoUsers = snackOnFailure('Ошибка получения пользователя. Попробуйте ещё раз.', UNKNOWN);
const tellNoLink = snackOnFailure('Ошибка получения ссылки. Попробуйте ещё раз.', UNKNOWN);
const tellNotRemoved = snackOnFailure('Ошибка удаления пользователя. Попробуйте ещё раз.', UNKNOWN);

const tellRemoved = (onRead: () => void) =>
  alert('Пользователь удален', 'Вы можете снова пригласить его через раздел “Поделиться устройствами”', [
    {text: 'Готово', onPress: onRead},
  ]);
