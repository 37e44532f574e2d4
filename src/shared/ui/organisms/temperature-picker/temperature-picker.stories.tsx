/*
 * Shows the temperature picker through the sample component of the arc picker, which gets the
 * picker as a prop along with the story's args.
 */
import {PickerSample} from '../arc-picker/picker-sample';
import {TemperaturePicker, type TemperaturePickerProps} from './temperature-picker';

export default {
  title: 'ui/organisms/TemperaturePicker',
  component: TemperaturePicker,
  args: {disabled: false, statusText: 'Нагреть до', hideCurrentValue: false},
};

export const TemperaturePickerStory = (args: TemperaturePickerProps) => (
  <PickerSample {...args} Picker={TemperaturePicker} measured="температуру" />
);
