/*
 * Shows the radio as the controls set it, and once with a state of its own that each press turns
 * round.
 */
import {useState} from 'react';
import {Radio, type RadioProps} from './radio';

export default {
  title: 'ui/molecules/Radio',
  component: Radio,
  args: {isDisabled: false, isSelected: false},
  argTypes: {onPress: {action: 'press'}},
};

export const RadioStory = (args: RadioProps) => <Radio {...args} />;

export const RadioStateStory = () => {
  const [isSelected, setIsSelected] = useState(false);
  return <Radio isSelected={isSelected} onPress={() => setIsSelected(!isSelected)} />;
};
