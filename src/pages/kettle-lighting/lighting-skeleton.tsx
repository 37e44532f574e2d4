import {SkeletonRect} from '@/shared/ui/atoms';
import {PageTemplate} from '@/shared/ui/templates';

export const LightingSkeleton = () => (
  <PageTemplate isScrollable backgroundVariant="additional">
    <SkeletonRect height={133} borderRadius={12} style={{margin: 12, width: 'auto'}} />
  </PageTemplate>
);
