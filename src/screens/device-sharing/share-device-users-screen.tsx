/*
 * Shows who may use one device, removes a user and obtains a link to invite others. One query
 * feeds the list, its wait state and its refreshing. A removal is sent only from the confirmation,
 * and useShareLink supplies the share button's props and moves on to the success screen with the
 * link.
 */
import {
  useGetDevicesShareLink,
  useGetDevicesShareUsers,
  useLeavingGuests,
  useShareDeviceDeleteUser,
} from '@/entities/device';
import {ShareDeviceUsers} from '@/pages/share-device-users';
import {useWait} from '@/shared/api/query';
import {snackOnFailure} from '@/shared/api/snack-on-failure';
import {useRefreshing} from '@/shared/api/use-refreshing';
import {askToDelete} from '@/shared/lib/ask-to-delete';
import {alert} from '@/shared/platform/alert';
import {type SettingsRoutes, useMove} from '@/shared/routes';
import {useHeaderTitle} from '@/shared/ui/stack';

export const ShareDeviceUsersScreen = ({deviceId, deviceName}: SettingsRoutes['shareDeviceUsers']) => {
  useHeaderTitle(deviceName);
  // The outer data is the query's result and the inner one the response body, so the page gets
  // undefined users until an answer is there.
  const listed = useGetDevicesShareUsers({deviceId, onError: tellNoUsers});
  const {refetch} = listed;
  const {send: remove} = useShareDeviceDeleteUser({onSuccess: tellRemoved, onError: tellNotRemoved});
  // Several hooks are called inside this expression, so an early return above it would change
  // their order between renders.
  return (
    <ShareDeviceUsers
      {...useRefreshing(refetch)}
      {...useShareLink(deviceId)}
      {...useWait(listed)}
      users={listed.data?.data.users}
      leavingUserIds={useLeavingGuests(deviceId)}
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

const useShareLink = (deviceId: string) => {
  const {to} = useMove<SettingsRoutes>();
  const {send, isLoading} = useGetDevicesShareLink({onError: tellNoLink});
  return {
    // The move sits in the success callback of this very request, so a failure leaves the user on
    // this screen.
    onSharePress: () => send(deviceId, ({data}) => to('shareDeviceSuccess', {shareUrl: data.sharingLink})),
    isButtonLoading: isLoading,
  };
};

/**
 * Bad request and not found, shared by the three failure handlers below. Those are built once for
 * the module and read only when a component renders, so they may stand after it.
 */
const UNKNOWN = [400, 404];
const tellNoUsers = snackOnFailure('Ошибка получения пользователя. Попробуйте ещё раз.', UNKNOWN);
const tellNoLink = snackOnFailure('Ошибка получения ссылки. Попробуйте ещё раз.', UNKNOWN);
const tellNotRemoved = snackOnFailure('Ошибка удаления пользователя. Попробуйте ещё раз.', UNKNOWN);

const tellRemoved = () =>
  alert('Пользователь удален', 'Вы можете снова пригласить его через раздел “Поделиться устройствами”', [
    {text: 'Готово'},
  ]);
