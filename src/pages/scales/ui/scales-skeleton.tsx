import {Box, SkeletonCard} from '@/shared/ui/atoms';
import {PageTemplate} from '@/shared/ui/templates';

/** Stands for the tabs, the chart and the target. */
export const ScalesSkeleton = () => (
  <PageTemplate isScrollable backgroundVariant="additional">
    <Box p={12} style={{gap: 12}}>
      <Box flexDirection="row" justifyContent="space-around">
        <SkeletonCard width="42%" height={32} />
        <SkeletonCard width="42%" height={32} />
      </Box>
      <SkeletonCard height={360} />
      <SkeletonCard height={64} />
    </Box>
  </PageTemplate>
);
