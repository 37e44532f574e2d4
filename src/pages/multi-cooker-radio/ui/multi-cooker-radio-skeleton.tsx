import {BaseCard, Box, SkeletonCard, SkeletonRect} from '@/shared/ui/atoms';
import {BottomSheetTemplate, PageTemplate} from '@/shared/ui/templates';

/** The page in grey, until the radio has been read. */
export const MultiCookerRadioSkeleton = () => (
  <PageTemplate isScrollable backgroundVariant="additional">
    <Box m={12} style={{gap: 12}}>
      <BaseCard p={12} style={{gap: 8}}>
        <SkeletonRect height={84} borderRadius={12} />
        <SkeletonRect height={108} borderRadius={12} />
      </BaseCard>
      <SkeletonRect height={64} borderRadius={12} />
      <Box flexDirection="row" style={{gap: 8}}>
        <SkeletonCard height={124} style={{flex: 1}} />
        <SkeletonCard height={124} style={{flex: 1}} />
      </Box>
    </Box>
    <BottomSheetTemplate>
      <Box my={16} style={{gap: 8}}>
        {['first', 'second', 'third'].map(station => (
          <SkeletonRect key={station} height={64} borderRadius={12} />
        ))}
      </Box>
    </BottomSheetTemplate>
  </PageTemplate>
);
