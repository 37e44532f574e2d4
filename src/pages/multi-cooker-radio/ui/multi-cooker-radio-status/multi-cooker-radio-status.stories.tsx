/*
 * Shows the frequency and volume card with the slider enabled at 5, and logs each change of the
 * volume.
 */
import {MultiCookerRadioStatus, type MultiCookerRadioStatusProps} from './multi-cooker-radio-status';

export default {
  title: 'ui/pages/MultiCookerRadioStatus',
  component: MultiCookerRadioStatus,
  args: {disabled: false, frequency: '104.8', volume: 5},
  argTypes: {onChangeVolume: {action: 'onChangeVolume'}},
};

export const MultiCookerRadioStatusStory = (args: MultiCookerRadioStatusProps) => (
  <MultiCookerRadioStatus {...args} />
);
