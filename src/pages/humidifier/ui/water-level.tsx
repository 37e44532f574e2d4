import {Box, Typography} from '@/shared/ui/atoms';
import {LineProgress} from '@/shared/ui/molecules';
import {CardWithActions} from '@/shared/ui/templates';

export const WaterLevel = ({percent = 0}: {percent?: number}) => (
  <CardWithActions title="Уровень воды">
    <Box p={12} style={{gap: 8}}>
      <LineProgress values={[{valuePercent: percent, color: 'accent'}]} />
      <Box flexDirection="row" justifyContent="space-between">
        <Typography variant="subtext">0%</Typography>
        <Typography variant="subtext">100%</Typography>
      </Box>
    </Box>
  </CardWithActions>
);
