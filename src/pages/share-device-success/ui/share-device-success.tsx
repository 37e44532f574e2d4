/*
 * Confirms that the guest device is connected and leads on to the remaining settings through its
 * only button, onContinue. It keeps no state.
 */
import {Icon} from '@/shared/ui/atoms';
import {Button} from '@/shared/ui/molecules';
import {DeviceSetupPageTemplate} from '@/shared/ui/templates';

export const ShareDeviceSuccess = ({onContinue}: {onContinue: () => void}) => (
  <DeviceSetupPageTemplate
    icon={<Icon name="IconCheck" size={128} />}
    title="Гостевое устройство подключено"
    subtitle="Осталось сделать несколько настроек"
  >
    <Button size="large" mt={16} onPress={onContinue}>
      Продолжить
    </Button>
  </DeviceSetupPageTemplate>
);
