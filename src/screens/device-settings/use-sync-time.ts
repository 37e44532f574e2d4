import {useRef} from 'react';
import {createSetCurrentTimePayload} from '@/entities/coffee-maker';
import type {LocalDevice} from '@/entities/device';
import {useLink} from '@/entities/link';
import {isConnecting} from '@/shared/ble';
import {tellToTryLater} from '@/shared/lib/snack';
import {alert} from '@/shared/platform/alert';

/**
 * Sets the appliance's clock by the phone's, with each press to the time of that press; the last one tells how it went.
 * Over Bluetooth that takes the connection of its control page.
 */
export const useSyncTime = ({device}: {device: LocalDevice}) => {
  const link = useLink(device);
  const presses = useRef(0);
  const syncTime = async () => {
    presses.current += 1;
    const press = presses.current;
    if (isConnecting(link)) await link.reconnect(); // joins the attempt of the control page, if there is one
    const reply = await link.send('SetCurrentTime', createSetCurrentTimePayload(new Date()));
    if (press !== presses.current) return;
    if (!reply?.success) return tellToTryLater();
    alert('Готово', 'Время на устройстве успешно синхронизировано', [{text: 'Хорошо'}]);
  };
  return {syncTime};
};
