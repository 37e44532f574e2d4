import {BaseCard, Box, SkeletonCard, SkeletonRect} from '@/shared/ui/atoms';
import {BottomSheetTemplate, PageTemplate} from '@/shared/ui/templates';

/** Heights of what stands in the card and in the sheet. */
export type CookingSkeletonProps = {card?: number[]; sheet?: number[]};

/** The page in grey, until the appliance has been read. */
export const CookingSkeleton = ({card = [248, 108], sheet = [92, 186]}: CookingSkeletonProps) => (
  <PageTemplate isScrollable backgroundVariant="additional">
    <BaseCard m={12} p={12} style={{gap: 8}}>
      {card.map(height => (
        <SkeletonRect key={height} height={height} borderRadius={12} />
      ))}
    </BaseCard>
    <Box flexDirection="row" mx={12} mb={12} style={{gap: 8}}>
      <SkeletonCard height={124} style={{flex: 1}} />
      <SkeletonCard height={124} style={{flex: 1}} />
    </Box>
    <BottomSheetTemplate>
      <Box style={{gap: 8}}>
        {sheet.map(height => (
          <SkeletonRect key={height} height={height} borderRadius={12} />
        ))}
      </Box>
    </BottomSheetTemplate>
  </PageTemplate>
);
