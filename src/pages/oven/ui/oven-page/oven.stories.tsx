/*
 * Shows the oven page, at first as not connected and so with its settings disabled. Choosing
 * HEATING in the controls makes the program show the 1:15 that is left in place of its full 1:30.
 */
import {mockOvenPresets} from '@/entities/oven';
import {Oven, type OvenProps} from './oven';

export default {
  title: 'ui/pages/Oven',
  component: Oven,
  args: {
    status: 'NOT_AVAILABLE',
    currentProgram: mockOvenPresets[0],
    timeHours: 1,
    timeMinutes: 15,
    delayedHours: 1,
    delayedMinutes: 15,
    temperature: 83,
    isConvection: true,
    isGrill: false,
    programDuration: {hours: 1, minutes: 30},
    isOvenRecipesAvailable: true,
  },
  argTypes: {
    status: {
      control: 'select',
      options: ['NOT_AVAILABLE', 'READY', 'DELAYED_START', 'HEAT_TO_TEMP', 'ON', 'HEATING'],
    },
    onSelectProgramPress: {action: 'onSelectProgramPress'},
  },
};

export const OvenStory = (args: OvenProps) => <Oven {...args} />;
