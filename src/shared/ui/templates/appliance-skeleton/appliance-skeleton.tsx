import {Box, SkeletonCard} from '../../atoms';
import {BottomSheetTemplate} from '../bottom-sheet-template';
import {PageTemplate} from '../page-template';

/** A control page in grey: what the appliance shows, a row below, and the sheet with its settings. */
export const ApplianceSkeleton = () => (
  <PageTemplate isScrollable backgroundVariant="additional">
    <Box p={12} style={{gap: 12}}>
      <SkeletonCard height={453} />
      <Row height={52} count={3} />
    </Box>
    <BottomSheetTemplate>
      <Row height={112} count={2} />
    </BottomSheetTemplate>
  </PageTemplate>
);

const Row = ({height, count}: {height: number; count: number}) => (
  <Box flexDirection="row" style={{gap: 8}}>
    {Array.from({length: count}, (_, place) => (
      // biome-ignore lint/suspicious/noArrayIndexKey: they are all alike
      <SkeletonCard key={place} height={height} style={{flex: 1}} />
    ))}
  </Box>
);
