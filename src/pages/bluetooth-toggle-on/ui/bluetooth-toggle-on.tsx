import {resultPage} from '@/shared/ui/templates';

export const BluetoothToggleOn = resultPage({
  iconName: 'IconBluetooth',
  title: 'Включите Bluetooth на своем устройстве',
  subtitle: 'Как только вы включите его, нажмите кнопку “Продолжить”',
  buttons: {onBluetoothToggle: 'Продолжить', onReject: 'Отменить'},
});
