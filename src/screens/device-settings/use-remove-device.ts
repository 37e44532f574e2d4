import {type LocalDevice, useDeleteDevices} from '@/entities/device';
import {families, isDeviceCategory} from '@/entities/device-family';
import {TuyaSDK} from '@/entities/tuya';
import {apiErrorGuard} from '@/shared/api';
import {presentId} from '@/shared/lib/appliance-ids';
import {askToDelete} from '@/shared/lib/ask-to-delete';
import {noop} from '@/shared/lib/handlers';
import {alert} from '@/shared/platform/alert';
import {useMove} from '@/shared/routes';

/** Takes the device out of the account, once the user has confirmed it. */
export const useRemoveDevice = ({id, type, hardwareId}: LocalDevice) => {
  const {to} = useMove();
  const {send, isLoading: isRemoving} = useDeleteDevices({
    onSuccess: () => {
      // Whether its own platform forgets it too is of no concern to the account.
      if (isDeviceCategory(type) && families[type].isTuya)
        TuyaSDK.device.removeDevice({devId: hardwareId}).catch(noop);
      alert('Устройство удалено', 'Вы можете привязать его снова, чтобы начать им пользоваться', [
        {text: 'Понятно', onPress: () => to('main')},
      ]);
    },
    onError: apiErrorGuard({
      400: tellNotRemoved,
      403: tellNotRemoved,
      404: tellNotRemoved,
      422: tellNotRemoved,
    }),
  });
  const remove = () =>
    askToDelete(
      'Удалить устройство?',
      'После удаления вы не сможете воспользоваться устройством, пока не привяжете его снова',
      () => send(presentId(id)), // the list may have come while the question stood
    );
  return {remove, isRemoving};
};

const tellNotRemoved = () => alert('Не удалось удалить устройство', 'Попробуйте ещё раз', [{text: 'Хорошо'}]);
