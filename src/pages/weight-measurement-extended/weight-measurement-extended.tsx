import {WeighingPage, type WeighingPageProps} from '@/widgets/weighing-page';

export type WeightMeasurementExtendedProps = Omit<WeighingPageProps, 'progress'>;

/** The body-composition scale tells nothing before it has measured all. */
export const WeightMeasurementExtended = (page: WeightMeasurementExtendedProps) => (
  <WeighingPage {...page} progress={{title: 'Идёт измерение веса'}} />
);
