/*
 * Shows the multi-baker page with the first mock preset. Changing the status in the controls
 * changes the ring, the button for the timer and whether another program can be chosen; the times
 * matter only to some statuses.
 */
import {mockMultiBakerPresets} from '@/entities/multi-baker';
import {MultiBaker, type MultiBakerProps} from './multi-baker';

export default {
  title: 'ui/pages/MultiBaker',
  component: MultiBaker,
  args: {
    status: 'NOT_AVAILABLE',
    currentProgram: mockMultiBakerPresets[0],
    timeHours: 1,
    timeMinutes: 15,
    delayedHours: 1,
    delayedMinutes: 15,
    programDuration: {hours: 1, minutes: 30},
    isMultiBakerRecipesAvailable: true,
  },
  argTypes: {
    status: {
      control: 'select',
      options: ['NOT_AVAILABLE', 'READY', 'DELAYED_START', 'HEAT_TO_TEMP', 'ON', 'HEATING'],
    },
    onSelectProgramPress: {action: 'onSelectProgramPress'},
  },
};

export const MultiBakerStory = (args: MultiBakerProps) => <MultiBaker {...args} />;
