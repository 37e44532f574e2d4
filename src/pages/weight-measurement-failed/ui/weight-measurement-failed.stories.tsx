/*
 * Shows the page of a failed weighing, which needs no data; cancelling and retrying appear as
 * actions.
 */
import type {ComponentProps} from 'react';
import {WeightMeasurementFailed} from './weight-measurement-failed';

export default {
  title: 'ui/pages/WeightMeasurementFailed',
  component: WeightMeasurementFailed,
  argTypes: {onCancel: {action: 'onCancel'}, onRetry: {action: 'onRetry'}},
};

export const WeightMeasurementFailedStory = (args: ComponentProps<typeof WeightMeasurementFailed>) => (
  <WeightMeasurementFailed {...args} />
);
