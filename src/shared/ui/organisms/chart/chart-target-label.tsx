import {Box} from '@/shared/ui/atoms';
import {IconStarOn} from '@/shared/ui/icons';
import {useTheme} from '@/shared/ui/theme';

/** The star just above the left end of the goal's line. */
export const ChartTargetLabel = ({x, y}: {x: number; y: number}) => (
  <Box position="absolute" left={x + 1} top={y - 16}>
    <IconStarOn size={13} color={useTheme().palette.icon.accent} />
  </Box>
);
