/*
 * Shows the standard scale's page in its four states, each fixing its status after the args. The
 * weight has a long fraction on purpose of display: the page cuts it to one decimal, 59.2.
 */
import {WeightMeasurement, type WeightMeasurementProps} from './weight-measurement';

export default {
  title: 'ui/pages/WeightMeasurement',
  component: WeightMeasurement,
  args: {currentWeight: 59.232423425245},
  argTypes: {onCancel: {action: 'onCancel'}, onDone: {action: 'onDone'}, onRetry: {action: 'onRetry'}},
};

export const Ready = (args: WeightMeasurementProps) => <WeightMeasurement {...args} status="READY" />;
export const InProgress = (args: WeightMeasurementProps) => (
  <WeightMeasurement {...args} status="IN_PROGRESS" />
);
export const Success = (args: WeightMeasurementProps) => <WeightMeasurement {...args} status="SUCCESS" />;
// biome-ignore lint/suspicious/noShadowRestrictedNames: the story of the page's state of that name
export const Error = (args: WeightMeasurementProps) => <WeightMeasurement {...args} status="ERROR" />;
