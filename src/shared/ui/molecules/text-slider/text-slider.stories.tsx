/*
 * Shows TextSlider with three captions; its value is fixed at 0, so a drag changes nothing
 * lasting.
 */
import {TextSlider, type TextSliderProps} from './text-slider';

export default {
  title: '/TextSlider',
  component: TextSlider,
  args: {captions: ['Мягкая', 'Средняя', 'Жесткая'], minValue: 0, maxValue: 100, step: 10},
};

export const TextSliderStory = (args: TextSliderProps) => (
  <TextSlider {...args} value={0} onChange={() => {}} />
);
