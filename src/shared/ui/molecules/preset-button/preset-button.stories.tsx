/*
 * Shows two tiles with the same args, the second `secondary`. Once `isActive` is on, both have the
 * same background.
 */
import {PresetButton, type PresetButtonProps} from './preset-button';

export default {
  title: 'ui/molecules/PresetButton',
  component: PresetButton,
  args: {title: 'Зелёный чай', caption: '57°C', isActive: false, isDisabled: false},
  argTypes: {onPress: {action: 'press'}},
};

export const PresetButtonStory = (args: PresetButtonProps) => (
  <>
    <PresetButton {...args} />
    <PresetButton {...args} secondary />
  </>
);
