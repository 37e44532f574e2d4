/*
 * Tells that the guest device was not added and offers one button, onClose. The title is in braces
 * because a quoted JSX attribute would show \n as text.
 */
import {Icon} from '@/shared/ui/atoms';
import {Button} from '@/shared/ui/molecules';
import {DeviceSetupPageTemplate} from '@/shared/ui/templates';

export const ShareDeviceFailed = ({onClose}: {onClose: () => void}) => (
  <DeviceSetupPageTemplate
    icon={<Icon name="IconNetworkMarkOn" size={128} />}
    title={'Гостевое устройство\nне добавлено'}
    subtitle="Ссылка более неактивна. Запросите ссылку повторно и попробуйте ещё раз"
  >
    <Button size="large" mt={16} onPress={onClose}>
      Закрыть
    </Button>
  </DeviceSetupPageTemplate>
);
