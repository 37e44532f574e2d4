/*
 * Shows the humidifier page in Storybook with a sample report of a running device. The empty dpMap
 * keeps the sections that depend on it hidden.
 */
import {Humidifier, type HumidifierProps} from './humidifier';

export default {
  title: 'Humidifier',
  component: Humidifier,
  args: {
    isLoading: false,
    disabled: false,
    dpMap: {},
    state: {
      power: true,
      fault: 0,
      humidity_current: 20,
      temp_current: 26,
      spray_mode: '0',
      spray_volume: '2',
      countdown_set: '6h',
      work_mode: '1',
    },
  },
};

export const HumidifierStory = (args: HumidifierProps) => <Humidifier {...args} />;
