import {resultPage} from '@/shared/ui/templates';

export const BluetoothGrantPermission = resultPage({
  iconName: 'IconBluetooth',
  title: 'Разрешите управлять Bluetooth-подключениями',
  subtitle:
    'Corvane собирает данные о местоположении, чтобы обеспечить взаимодействие с устройствами, даже когда приложение закрыто или не используется',
  buttons: {onPermissionRequest: 'Далее', onReject: 'Отменить'},
});
