import {AirCleaner, type AirCleanerProps} from './air-cleaner';

export default {
  title: 'AirCleaner',
  component: AirCleaner,
  args: {
    isLoading: false,
    status: 'READY',
    hasCurrentProgram: true,
    airQuality: 'great',
    filter: 80,
    dpMap: {uv: 'uv', fan_speed_enum: 'fan_speed_enum'},
  },
  argTypes: {
    status: {
      control: 'select',
      options: ['NOT_AVAILABLE', 'NOT_READY', 'READY', 'DELAYED_START', 'DELAY_STOP', 'ON'],
    },
  },
};

export const AirCleanerStory = (args: AirCleanerProps) => <AirCleaner {...args} />;
