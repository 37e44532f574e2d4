/*
 * Storybook page for SkeletonRect, with a fixed size because the defaults fill the parent.
 */
import {SkeletonRect, type SkeletonRectProps} from './skeleton-rect';

export default {
  title: 'ui/atoms/SkeletonRect',
  component: SkeletonRect,
  args: {height: 50, width: 100, borderRadius: 20},
};

export const SkeletonRectStory = (args: SkeletonRectProps) => <SkeletonRect {...args} />;
