import {ActionPageTemplate} from '@/shared/ui/templates';

export const AppMaintenance = () => (
  <ActionPageTemplate
    iconName="IconClockCrop"
    title="Технические работы"
    subtitle="Все в порядке, мы постараемся вернуть вам доступ в ближайшее время"
  />
);
