import {createSetCurrentTimePayload} from '@/entities/coffee-maker';
import type {LocalDevice} from '@/entities/device';
import {useLink} from '@/entities/link';
import {tellToTryLater} from '@/shared/lib/snack';
import {alert} from '@/shared/platform/alert';

/** Sets the appliance's clock by the phone's. Over Bluetooth that takes the connection of its control page. */
export const useSyncTime = ({device}: {device: LocalDevice}) => {
  const link = useLink(device);
  const syncTime = async () => {
    const reply = await link.send('SetCurrentTime', createSetCurrentTimePayload(new Date()));
    if (!reply?.success) return tellToTryLater();
    alert('Готово', 'Время на устройстве успешно синхронизировано', [{text: 'Хорошо'}]);
  };
  return {syncTime};
};
