import {resultPage} from '@/shared/ui/templates';

export const ConnectDeviceFailed = resultPage({
  iconName: 'IconInformationAttentionTriangleRound',
  title: 'Не удалось подключиться к устройству',
  subtitle: 'Проверьте соединение Bluetooth и повторите попытку',
  buttons: {onConnectionRetry: 'Повторить', onSupportClick: 'Техподдержка'},
});
