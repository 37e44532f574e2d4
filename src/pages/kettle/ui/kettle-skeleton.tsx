import {Box, SkeletonRect} from '@/shared/ui/atoms';
import {PageTemplate} from '@/shared/ui/templates';

/** The page in grey, until the kettle has been read. */
export const KettleSkeleton = () => (
  <PageTemplate backgroundVariant="additional">
    <Box p={12} style={{gap: 12}}>
      <SkeletonRect height={328} borderRadius={12} />
      <SkeletonRect height={64} borderRadius={12} />
      <SkeletonRect height={64} borderRadius={12} />
    </Box>
  </PageTemplate>
);
