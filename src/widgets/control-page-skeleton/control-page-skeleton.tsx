import {Box, SkeletonCard} from '@/shared/ui/atoms';
import {PageTemplate} from '@/shared/ui/templates';

/** A page of a square card, a button and a sheet in grey, until the appliance has told what it does. */
export const ControlPageSkeleton = () => (
  <PageTemplate backgroundVariant="additional">
    <Box flex={1} p={12} style={{gap: 12}}>
      <SkeletonCard height={352} />
      <SkeletonCard height={64} />
      <SkeletonCard style={{flex: 1}} />
    </Box>
  </PageTemplate>
);
