/*
 * Draws the water level as a bar on a card with 0% and 100% at its ends. The View around the bar
 * gives screen readers the role, range and value.
 */
import {View} from 'react-native';
import {Box, Typography} from '@/shared/ui/atoms';
import {LineProgress} from '@/shared/ui/molecules';
import {CardWithActions} from '@/shared/ui/templates';

const title = 'Уровень воды';

/**
 * An undefined percent counts as 0 both for the bar and for the value read aloud.
 */
export const WaterLevel = ({percent = 0}: {percent?: number}) => (
  <CardWithActions title={title}>
    <Box p={12} style={{gap: 8}}>
      <View
        accessible
        role="progressbar"
        aria-label={title}
        aria-valuemin={0}
        aria-valuemax={100}
        aria-valuenow={percent}
      >
        <LineProgress values={[{valuePercent: percent, color: 'accent'}]} />
      </View>
      <Box flexDirection="row" justifyContent="space-between">
        <Typography variant="subtext">0%</Typography>
        <Typography variant="subtext">100%</Typography>
      </Box>
    </Box>
  </CardWithActions>
);
