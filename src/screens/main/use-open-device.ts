import {useDevicesAvailableConfig} from '@/entities/catalogue';
import type {LocalDevice} from '@/entities/device';
import {isDeviceCategory, typeRouteMap} from '@/entities/device-family';
import {useHandler} from '@/shared/lib/handlers';
import {Snack} from '@/shared/lib/snack';
import {useMove} from '@/shared/routes';

/** Their pages need nothing of the catalogue. */
const TUYA_FAMILIES = ['VACUUM_CLEANER', 'AIR_PURIFIER', 'HUMIDIFIER', 'PET_SUPPLIES'];

export const useOpenDevice = () => {
  const move = useMove();
  const {isDeviceConfigAvailable} = useDevicesAvailableConfig();
  return useHandler(({id, type, model}: LocalDevice) => {
    if (!TUYA_FAMILIES.includes(type) && !isDeviceConfigAvailable(model)) {
      Snack.error({
        message: 'Конфигурация устройства не найдена. Пожалуйста, перезагрузите приложение.',
        hideAfterInteraction: true,
      });
    } else if (isDeviceCategory(type)) {
      move.to(typeRouteMap[type], {deviceId: id, deviceModel: model});
    }
  });
};
