/*
 * Fits the shared weighing page to a scale that reports as it measures.
 */
import {toFixedNumber} from '@/shared/lib/numbers';
import {WeighingPage, type WeighingPageProps} from '@/widgets/weighing-page';

export type WeightMeasurementProps = Omit<WeighingPageProps, 'weight' | 'progress'> & {
  /** Kilograms. */
  currentWeight: number;
};

/** A standard scale tells the weight while it still swings. */
export const WeightMeasurement = ({currentWeight, ...page}: WeightMeasurementProps) => {
  // Rounded once for both uses, so the running text and the page's own weight agree.
  const weight = toFixedNumber(currentWeight, 1);
  const progress = {title: 'Идет измерение веса', subtitle: `Текущий вес ${weight} кг`};
  return <WeighingPage {...page} weight={weight} progress={progress} />;
};
