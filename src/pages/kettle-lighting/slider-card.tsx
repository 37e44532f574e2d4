/*
 * Puts a slider on a titled card and reuses the title as its accessible label.
 */
import {TextSlider, type TextSliderProps} from '@/shared/ui/molecules';
import {CardWithActions} from '@/shared/ui/templates';

export const SliderCard = ({title, ...slider}: TextSliderProps & {title: string}) => (
  <CardWithActions color="primary" title={title}>
    <TextSlider {...slider} aria-label={title} py={12} />
  </CardWithActions>
);
