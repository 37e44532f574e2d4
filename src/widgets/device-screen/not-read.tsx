import {NotLoaded, PageTemplate} from '@/shared/ui/templates';

/** Stands in the place of a further page whose appliance does not tell what there is to show. */
export const NotRead = ({onRetry}: {onRetry: () => void}) => (
  <PageTemplate isScrollable backgroundVariant="additional">
    <NotLoaded px={12} hint="Попробуйте подключиться через несколько секунд" onRetry={onRetry} />
  </PageTemplate>
);
