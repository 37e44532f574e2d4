import {Button} from '@/shared/ui/molecules';
import {ActionPageTemplate} from '@/shared/ui/templates';

type Props = {onPermissionRequest: () => void; onReject: () => void};

export const BluetoothGrantPermission = ({onPermissionRequest, onReject}: Props) => (
  <ActionPageTemplate
    iconName="IconBluetooth"
    title="Разрешите управлять Bluetooth-подключениями"
    subtitle="Corvane собирает данные о местоположении, чтобы обеспечить взаимодействие с устройствами, даже когда приложение закрыто или не используется"
  >
    <Button size="large" mt={4} onPress={onPermissionRequest}>
      Далее
    </Button>
    <Button size="large" color="secondary" mt={2} onPress={onReject}>
      Отменить
    </Button>
  </ActionPageTemplate>
);
