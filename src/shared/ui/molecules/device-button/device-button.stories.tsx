/*
 * Presents the button in Storybook, with controls for its size and variant and a log of its
 * presses. The args start it as a large primary button with an icon and a description.
 */
import {Box} from '../../atoms';
import {useTheme} from '../../theme';
import {DeviceButton, type DeviceButtonProps} from './device-button';

export default {
  title: 'ui/molecules/DeviceButton',
  component: DeviceButton,
  args: {
    size: 'large',
    variant: 'primary',
    icon: 'IconDeviceCooker',
    title: 'Включить',
    description: 'Нажмите, чтобы запустить программу',
    isDisabled: false,
    withChevron: false,
  },
  argTypes: {
    size: {control: 'select', options: ['crop', 'large']},
    variant: {control: 'select', options: ['primary', 'secondary', 'additional', 'tertiary', 'quaternary']},
    onPress: {action: 'press!'},
  },
};

/**
 * The outer box centres the button on a themed background, and the inner one gives it the full
 * width to fill.
 */
export const DeviceButtonStory = (args: DeviceButtonProps) => (
  <Box flex={1} justifyContent="center" backgroundColor={useTheme().palette.background.additional}>
    <Box width="100%">
      <DeviceButton {...args} />
    </Box>
  </Box>
);
