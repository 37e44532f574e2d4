/*
 * Shows the checkbox with a value fixed by the controls, and once with a value that follows
 * presses.
 */
import {useState} from 'react';
import {Checkbox, type CheckboxProps} from './checkbox';

export default {
  title: 'ui/molecules/Checkbox',
  component: Checkbox,
  args: {value: true, isDisabled: false},
  argTypes: {onPress: {action: 'press!'}},
};

export const CheckboxStory = (args: CheckboxProps) => <Checkbox {...args} />;

/**
 * The checkbox keeps no value itself, so the story has to hold it.
 */
export const CheckboxStateStory = ({isDisabled}: CheckboxProps) => {
  const [value, setValue] = useState(false);
  return <Checkbox value={value} isDisabled={isDisabled} onChange={setValue} />;
};
