import {resultPage} from '@/shared/ui/templates';

export const ConnectDeviceConflict = resultPage({
  iconName: 'IconInformationAttentionTriangleRound',
  title: 'Это устройство уже подключено',
  subtitle: 'Вы можете воспользоваться этим устройством, или подключить другое',
  buttons: {onConnectAnother: 'Подключить другое', onControlDevice: 'Управлять этим устройством'},
});
