/*
 * Shows the picker behind a button, with thirteen options.
 */
import {Button} from '../../molecules';
import {Picker, type PickerProps} from './picker';

const data = Array.from({length: 13}, (_, index) => ({
  label: `label${index + 1}`,
  value: `value${index + 1}`,
}));

export default {
  title: 'ui/organisms/Picker',
  component: Picker,
  args: {
    // The picker hands over `open`, and the button decides when to call it.
    render: (open: () => void) => <Button onPress={open}>Open Picker</Button>,
    data,
    value: data[0],
  },
  argTypes: {onSelect: {action: 'onSelect'}},
};

export const PickerStory = (args: PickerProps) => <Picker {...args} />;
