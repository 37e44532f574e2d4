/*
 * Shows the end of a weighing with the weight given as text, which the page takes as well as a
 * number.
 */
import type {ComponentProps} from 'react';
import {WeightMeasurementSuccess} from './weight-measurement-success';

export default {
  title: 'ui/pages/WeightMeasurementSuccess',
  component: WeightMeasurementSuccess,
  args: {currentWeight: '80'},
  argTypes: {onCancel: {action: 'onCancel'}, onDone: {action: 'onDone'}},
};

export const WeightMeasurementSuccessStory = (args: ComponentProps<typeof WeightMeasurementSuccess>) => (
  <WeightMeasurementSuccess {...args} />
);
