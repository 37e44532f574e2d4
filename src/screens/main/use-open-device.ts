/*
 * Opens a pressed device, or tells the user that its configuration was not found. The type picks a
 * family, and the family gives the route; a Tuya family needs no configuration for the model,
 * while any other does.
 */
import {useDevicesAvailableConfig} from '@/entities/catalogue';
import type {LocalDevice} from '@/entities/device';
import {families, isDeviceCategory} from '@/entities/device-family';
import {useHandler} from '@/shared/lib/handlers';
import {Snack, untilTouched} from '@/shared/lib/snack';
import {useMove} from '@/shared/routes';

export const useOpenDevice = () => {
  const move = useMove();
  const {isDeviceConfigAvailable} = useDevicesAvailableConfig();
  return useHandler(({id, type, model}: LocalDevice) => {
    // The check comes before the lookup because the type may be one that is not a known category;
    // such a device ends in the error message.
    const family = isDeviceCategory(type) ? families[type] : undefined;
    if (family && (family.isTuya || isDeviceConfigAvailable(model))) {
      move.to(family.route, {deviceId: id, deviceModel: model});
    } else {
      Snack.error({
        message: 'Конфигурация устройства не найдена. Пожалуйста, перезагрузите приложение.',
        ...untilTouched,
      });
    }
  });
};
