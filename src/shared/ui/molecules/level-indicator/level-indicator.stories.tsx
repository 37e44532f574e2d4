/*
 * Shows the level at the lowest end of its scale, above three captions.
 */
import {LevelIndicator, type LevelIndicatorProps} from './level-indicator';

export default {
  title: '/LevelIndicator',
  component: LevelIndicator,
  args: {captions: ['Мягкая', 'Средняя', 'Жесткая'], minValue: 0, maxValue: 100, step: 10},
};

/**
 * `value` follows the spread, so no arg can change it.
 */
export const TextSliderStory = (args: LevelIndicatorProps) => <LevelIndicator {...args} value={0} />;
