import {BaseCard, Box, SkeletonCard, SkeletonRect} from '@/shared/ui/atoms';
import {BottomSheetTemplate, PageTemplate} from '@/shared/ui/templates';

/** The page in grey, until the appliance has been read. */
export const CookingSkeleton = () => (
  <PageTemplate isScrollable backgroundVariant="additional">
    <BaseCard m={12} p={12} style={{gap: 8}}>
      <SkeletonRect height={248} borderRadius={12} />
      <SkeletonRect height={108} borderRadius={12} />
    </BaseCard>
    <Box flexDirection="row" mx={12} mb={12} style={{gap: 8}}>
      <SkeletonCard height={124} style={{flex: 1}} />
      <SkeletonCard height={124} style={{flex: 1}} />
    </Box>
    <BottomSheetTemplate>
      <Box style={{gap: 8}}>
        <SkeletonRect height={92} borderRadius={12} />
        <SkeletonRect height={186} borderRadius={12} />
      </Box>
    </BottomSheetTemplate>
  </PageTemplate>
);
