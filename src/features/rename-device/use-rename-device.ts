import {usePutDeviceName} from '@/entities/device';
import {apiErrorGuard} from '@/shared/api';
import {say, untilTouched} from '@/shared/lib/snack';

/** Gives a device of the account another name, in the cloud and on the phone. */
export const useRenameDevice = (deviceId: string) => {
  const {send, isLoading} = usePutDeviceName({
    onError: apiErrorGuard({
      400: tellNotRenamed,
      403: tellNotRenamed,
      404: tellNotInSync,
      520: tellNotRenamed,
    }),
  });
  return {
    rename: (name: string, goOn: () => void) => send({name, typeId: deviceId}, goOn),
    isLoading,
  };
};

const tellNotRenamed = say('Ошибка изменения имени устройства. Попробуйте ещё раз.', untilTouched);
const tellNotInSync = say('Ошибка синхронизации с сервером. Попробуйте ещё раз.', untilTouched);
