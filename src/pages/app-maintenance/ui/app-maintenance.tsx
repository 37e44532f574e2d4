import {resultPage} from '@/shared/ui/templates';

export const AppMaintenance = resultPage({
  iconName: 'IconClockCrop',
  title: 'Технические работы',
  subtitle: 'Все в порядке, мы постараемся вернуть вам доступ в ближайшее время',
});
