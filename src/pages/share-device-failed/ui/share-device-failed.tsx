import {resultPage} from '@/shared/ui/templates';

export const ShareDeviceFailed = resultPage({
  iconName: 'IconNetworkMarkOn',
  title: 'Гостевое устройство\nне добавлено',
  subtitle: 'Ссылка более неактивна. Запросите ссылку повторно и попробуйте ещё раз',
  buttons: {onClose: 'Закрыть'},
});
