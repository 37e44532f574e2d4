import {useOrder} from '@/entities/appliance';
import {createSetCurrentTimePayload} from '@/entities/coffee-maker';
import type {LocalDevice} from '@/entities/device';
import {useLink} from '@/entities/link';
import {alert} from '@/shared/platform/alert';

/** Sets the appliance's clock by the phone's. Over Bluetooth that takes the connection of its control page. */
export const useSyncTime = ({device}: {device: LocalDevice}) => {
  const {order} = useOrder({
    link: useLink(device),
    steps: async () => [
      {send: 'SetCurrentTime', values: createSetCurrentTimePayload(new Date()), needs: 'success'},
    ],
  });
  return {syncTime: () => order(undefined, tellSet)};
};

const tellSet = () => alert('Готово', 'Время на устройстве успешно синхронизировано', [{text: 'Хорошо'}]);
