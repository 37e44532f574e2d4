/*
 * Shows the humidity picker inside the sample that the arc pickers share, with the Russian word
 * for humidity as `measured`.
 */
import {PickerSample} from '../arc-picker/picker-sample';
import {HumidityPicker, type HumidityPickerProps} from './humidity-picker';

export default {
  title: 'ui/organisms/HumidityPicker',
  component: HumidityPicker,
  args: {disabled: false, statusText: 'Нагреть до', hideCurrentValue: false},
};

export const HumidityPickerStory = (args: HumidityPickerProps) => (
  <PickerSample {...args} Picker={HumidityPicker} measured="влажность" />
);
