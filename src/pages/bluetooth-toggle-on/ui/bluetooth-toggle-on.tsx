import {Button} from '@/shared/ui/molecules';
import {ActionPageTemplate} from '@/shared/ui/templates';

export type BluetoothToggleOnProps = {onBluetoothToggle: () => void; onReject: () => void};

export const BluetoothToggleOn = ({onBluetoothToggle, onReject}: BluetoothToggleOnProps) => (
  <ActionPageTemplate
    iconName="IconBluetooth"
    title="Включите Bluetooth на своем устройстве"
    subtitle="Как только вы включите его, нажмите кнопку “Продолжить”"
  >
    <Button size="large" mt={4} onPress={onBluetoothToggle}>
      Продолжить
    </Button>
    <Button size="large" color="secondary" mt={2} onPress={onReject}>
      Отменить
    </Button>
  </ActionPageTemplate>
);
