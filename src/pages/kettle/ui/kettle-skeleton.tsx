import {Box, SkeletonCard} from '@/shared/ui/atoms';
import {PageTemplate} from '@/shared/ui/templates';

/** The page in grey, until the kettle has been read. */
export const KettleSkeleton = () => (
  <PageTemplate backgroundVariant="additional">
    <Box p={12} style={{gap: 12}}>
      <SkeletonCard height={328} />
      <SkeletonCard height={64} />
      <SkeletonCard height={64} />
    </Box>
  </PageTemplate>
);
