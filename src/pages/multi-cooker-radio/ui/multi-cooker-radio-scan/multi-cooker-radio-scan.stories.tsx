/*
 * Shows the two search buttons enabled with no scan running, at 76.0, the lowest frequency that
 * the picker offers.
 */
import {MultiCookerRadioScan, type MultiCookerRadioScanProps} from './multi-cooker-radio-scan';

export default {
  title: 'ui/pages/MultiCookerRadioScan',
  component: MultiCookerRadioScan,
  args: {disabled: false, isAutoScan: false, frequency: '76.0'},
  argTypes: {onAutoScanPress: {action: 'onAutoScanPress'}, onSetFrequency: {action: 'onSetFrequency'}},
};

export const MultiCookerRadioScanStory = (args: MultiCookerRadioScanProps) => (
  <MultiCookerRadioScan {...args} />
);
