/*
 * Shows the user's weighings as a card of slides, with tabs for what is charted and for the length
 * of a period. WeightChart holds both choices, while ChartCard holds the slide in view and the
 * moment from which periods are counted back. When a swipe comes to rest it sets the index, the
 * index gives new dates, and the query for these dates runs; the slide reads its result by the
 * same dates. A failed request covers the card until it is tried again.
 */
import {useState} from 'react';
import {useGetAntropometrics} from '@/entities/biometric-profile';
import {apiErrorGuard} from '@/shared/api';
import {useLetterScale} from '@/shared/platform/letters';
import {usePageWidth} from '@/shared/platform/page-width';
import {Box} from '@/shared/ui/atoms';
import {type Tab, Tabs} from '@/shared/ui/molecules';
import {getPeriodDate} from '@/shared/ui/molecules/chart-hero';
import type {ChartType} from '@/shared/ui/organisms/chart';
import {useTheme} from '@/shared/ui/theme';
import {ChartLegend} from './chart-legend';
import {ChartSlide} from './chart-slide';
import {ChartSlideFailed} from './chart-slide-failed';
import {type ChartPeriod, getChartSlides, getSegment} from './period';
import {slideHeight} from './sizes';
import {Slides} from './slides';

const TABS_PERIOD: Tab<ChartPeriod>[] = [
  {label: 'Неделя', value: 'WEEK'},
  {label: 'Месяц', value: 'MONTH'},
  {label: 'Год', value: 'YEAR'},
];

const TABS_TYPE: Tab<ChartType>[] = [
  {label: 'Вес', value: 'WEIGHT'},
  {label: 'ИМТ', value: 'BMI'},
];

const TABS_TYPE_EXTENDED: Tab<ChartType>[] = [...TABS_TYPE, {label: 'ВЖМК', value: 'BODY'}];

type WeightChartProps = {
  /** The scale also measures what the body consists of. */
  isBodyParamsAvailable: boolean;
  /** Grams. */
  targetWeight: number | null;
};

/** The user's weighings, a week, a month or a year at a time. */
export const WeightChart = ({isBodyParamsAvailable, targetWeight}: WeightChartProps) => {
  // Has to live above ChartCard: it is part of the card's key, so a change of it mounts the card
  // anew and would lose any state kept there.
  const [chartPeriod, setChartPeriod] = useState<ChartPeriod>('MONTH');
  // Not part of the key, so another chart type keeps the slide in view.
  const [chartType, setChartType] = useState<ChartType>('WEIGHT');
  return (
    <Box p={12} style={{gap: 12}}>
      <Tabs
        tabs={isBodyParamsAvailable ? TABS_TYPE_EXTENDED : TABS_TYPE}
        activeTabValue={chartType}
        onPress={setChartType}
      />
      {/* It begins anew, at the latest slide, with another kind of period, and when the present one is over. */}
      <ChartCard
        key={chartPeriod + getSegment(chartPeriod, 0, new Date()).startDate}
        chartPeriod={chartPeriod}
        chartType={chartType}
        targetWeight={targetWeight}
        onPeriodPress={setChartPeriod}
      />
    </Box>
  );
};

type ChartCardProps = Pick<WeightChartProps, 'targetWeight'> & {
  chartPeriod: ChartPeriod;
  chartType: ChartType;
  onPeriodPress: (period: ChartPeriod) => void;
};

const ChartCard = ({onPeriodPress, ...chart}: ChartCardProps) => {
  const {chartPeriod, chartType} = chart;
  // The 24 is the padding of 12 on both sides of WeightChart's box: a page of 375 leaves 351.
  const width = usePageWidth() - 24;
  // Fixed when the card is mounted, so that all slides count back from one moment and their memo
  // holds. A new period changes the key at WeightChart's next render, and the new card takes a new
  // moment.
  const [now] = useState(() => new Date());
  const [index, setIndex] = useState(0);
  // Worked out at each render, but from the same index and moment it gives equal strings.
  const segment = getSegment(chartPeriod, index, now);
  // The request for the slide in view, and the only one here that isn't disabled. isFetching takes
  // the error cover away while a retry runs.
  const {isError, isFetching, refetch} = useGetAntropometrics({
    ...segment,
    period: chartPeriod,
    onError: apiErrorGuard(),
  });
  return (
    <Box borderRadius={12} backgroundColor={useTheme().palette.layer.primary} style={{overflow: 'hidden'}}>
      <Slides
        aria-label="Период"
        aria-valuetext={getPeriodDate({...segment, period: chartPeriod})}
        count={getChartSlides(chartPeriod, now)}
        width={width}
        height={slideHeight(width, useLetterScale())}
        index={index}
        onChange={setIndex}
        render={slide => <ChartSlide {...chart} index={slide} width={width} now={now} />}
      />
      <ChartLegend chartType={chartType} />
      <Box p={12}>
        <Tabs type="tertiary" tabs={TABS_PERIOD} activeTabValue={chartPeriod} onPress={onPeriodPress} />
      </Box>
      {isError && !isFetching && <ChartSlideFailed onRetry={refetch} />}
    </Box>
  );
};
