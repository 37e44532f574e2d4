/*
 * Draws one period: a header with its average, and the chart below. The index and the present
 * moment become a pair of dates, by which the query is read with fetching turned off; the card
 * makes the request, with the same dates and period, for the slide in view. Until there is data a
 * skeleton holds the place, then the items go both to the average and to the chart's points.
 */
import {memo, useMemo} from 'react';
import {useGetAntropometrics} from '@/entities/biometric-profile';
import type {AnthropometricsItem} from '@/shared/api';
import {Box, SkeletonRect} from '@/shared/ui/atoms';
import {ChartHero} from '@/shared/ui/molecules/chart-hero';
import {Chart, type ChartType} from '@/shared/ui/organisms/chart';
import {getChartAverage} from './average';
import {type ChartPeriod, getSegment} from './period';
import {extractChartData} from './points';
import {chartHeight} from './sizes';

type ChartSlideProps = {
  /** 0 is the present period, 1 the one before. */
  index: number;
  chartPeriod: ChartPeriod;
  chartType: ChartType;
  /** Grams. */
  targetWeight: number | null;
  width: number;
  /**
   * Has to be the same Date object from render to render: a new one, even of equal time, would
   * defeat memo and the memoised segment.
   */
  now: Date;
};

/** One period, as far as it has been loaded: only the slide in view is. */
export const ChartSlide = memo(({index, now, ...slide}: ChartSlideProps) => {
  const {chartPeriod: period, width} = slide;
  // With MONTH, index 1 and a day in June 2024 this spans the whole of May, from its first to its
  // last millisecond.
  const segment = useMemo(() => ({...getSegment(period, index, now), period}), [period, index, now]);
  const {data} = useGetAntropometrics({...segment, enabled: false});
  // Data is missing after a failed first load too, so the skeleton then lies beneath the error
  // cover.
  if (!data) return <ChartSkeleton width={width} />;
  return <LoadedSlide {...slide} {...segment} items={data.data.anthropometrics ?? none} />;
});

/**
 * One shared list, since a new [] at each render would count as changed items and make LoadedSlide
 * work out its points again.
 */
const none: AnthropometricsItem[] = [];

type LoadedSlideProps = Omit<ChartSlideProps, 'index' | 'now'> & {
  startDate: string;
  endDate: string;
  items: AnthropometricsItem[];
};

const LoadedSlide = ({
  items,
  startDate,
  endDate,
  chartPeriod,
  chartType,
  targetWeight,
  width,
}: LoadedSlideProps) => {
  const chart = useMemo(
    () => ({
      chartDate: new Date(startDate),
      data: extractChartData(items, {startDate, endDate, period: chartPeriod}),
    }),
    [items, startDate, endDate, chartPeriod],
  );
  return (
    <>
      <ChartHero
        chartType={chartType}
        chartPeriod={chartPeriod}
        startDate={startDate}
        endDate={endDate}
        average={getChartAverage(items, chartType)}
      />
      <Chart
        {...chart}
        chartType={chartType}
        chartPeriod={chartPeriod}
        weightTarget={targetWeight}
        chartWidth={width}
        chartHeight={chartHeight(width)}
      />
    </>
  );
};

/**
 * Takes the lower block's height from chartHeight, as the chart does, so a width of 300 gives 225
 * before and after loading.
 */
const ChartSkeleton = ({width}: {width: number}) => (
  <>
    <Box height={58} m={16} justifyContent="space-between">
      <SkeletonRect width={90} height={12} borderRadius={4} />
      <SkeletonRect width={72} height={24} borderRadius={4} />
      <SkeletonRect width={120} height={12} borderRadius={4} />
    </Box>
    <Box mx={12}>
      <SkeletonRect height={chartHeight(width)} borderRadius={12} />
    </Box>
  </>
);
