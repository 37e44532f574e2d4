/*
 * Holds the place of the light settings with one card while they load.
 */
import {Box, SkeletonCard} from '@/shared/ui/atoms';
import {PageTemplate} from '@/shared/ui/templates';

export const LightingSkeleton = () => (
  <PageTemplate isScrollable backgroundVariant="additional">
    <Box p={12}>
      <SkeletonCard height={133} />
    </Box>
  </PageTemplate>
);
