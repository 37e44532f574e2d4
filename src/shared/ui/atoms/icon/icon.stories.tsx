/*
 * Storybook page for Icon, starting from a checkbox of 32 in the accent colour. The select offers
 * palette keys, not colour values.
 */
import {Icon, type IconProps} from './icon';

export default {
  title: 'ui/atoms/icon',
  component: Icon,
  args: {name: 'IconCheckboxActive', size: 32, color: 'accent'},
  argTypes: {
    color: {
      control: {type: 'select'},
      options: ['accent', 'disable', 'primary', 'secondary', 'onColor', 'success', 'info'],
    },
  },
};

export const IconComponentDefault = (args: IconProps) => <Icon {...args} />;
