/*
 * A result page used as an instruction: one button confirms the blinking indicator, the other asks
 * for help with the reset.
 */
import {resultPage} from '@/shared/ui/templates';

export const ConnectTuyaDeviceReset = resultPage({
  iconName: 'IconDeviceVacuum',
  title: 'Сброс устройства',
  subtitle: 'Зажмите кнопку включения на устройстве\nи дождитесь мигающего индикатора',
  buttons: {onContinue: 'Индикатор мигает', onTroubleshoot: 'Как сбросить устройство?'},
});
