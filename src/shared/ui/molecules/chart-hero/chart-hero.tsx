import {Box, Typography} from '../../atoms';
import {useTheme} from '../../theme';
import {getPeriodDate, type Period} from './period-date';

type ChartHeroProps = Omit<Period, 'period'> & {
  chartType: 'WEIGHT' | 'BMI' | 'BODY';
  chartPeriod: Period['period'];
  average?: number | string;
};

/** What a chart shows, above it: an average with its period, or the period alone for body composition. */
export const ChartHero = ({chartType, chartPeriod, startDate, endDate, average}: ChartHeroProps) => {
  const color = useTheme().palette.text.tertiary;
  const period = getPeriodDate({startDate, endDate, period: chartPeriod});
  // The blank keeps the header as high as the others.
  const [caption, headline, footer] =
    chartType === 'BODY' ? ['В среднем за период', period, ' '] : ['В среднем', average, period];
  return (
    <Box p={16}>
      <Typography variant="caption1" color={color}>
        {caption}
      </Typography>
      <Typography variant="h1">{headline}</Typography>
      <Typography variant="caption1" color={color}>
        {footer}
      </Typography>
    </Box>
  );
};
