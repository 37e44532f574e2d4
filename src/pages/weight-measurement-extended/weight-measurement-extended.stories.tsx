/*
 * Shows each state of the body-composition weighing with the same weight of 48.3; cancel, done and
 * retry appear as actions.
 */
import {WeightMeasurementExtended, type WeightMeasurementExtendedProps} from './weight-measurement-extended';

export default {
  title: 'ui/pages/WeightMeasurementExtended',
  component: WeightMeasurementExtended,
  args: {weight: 48.3},
  argTypes: {onCancel: {action: 'onCancel'}, onDone: {action: 'onDone'}, onRetry: {action: 'onRetry'}},
};

/**
 * The status stands after the spread here and in the stories below, so a status among the args
 * cannot override it.
 */
export const Ready = (args: WeightMeasurementExtendedProps) => (
  <WeightMeasurementExtended {...args} status="READY" />
);
export const InProgress = (args: WeightMeasurementExtendedProps) => (
  <WeightMeasurementExtended {...args} status="IN_PROGRESS" />
);
export const Success = (args: WeightMeasurementExtendedProps) => (
  <WeightMeasurementExtended {...args} status="SUCCESS" />
);
// biome-ignore lint/suspicious/noShadowRestrictedNames: the story of the page's state of that name
export const Error = (args: WeightMeasurementExtendedProps) => (
  <WeightMeasurementExtended {...args} status="ERROR" />
);
