/*
 * Shows the choice of oven programs, built from the mock presets by createProgramList. The program
 * with id 0 is the default, and a selection is only logged.
 */
import {createProgramList} from '@/entities/cooking';
import {mockOvenPresets} from '@/entities/oven';
import type {ProgramSelectProps} from '@/widgets/program-select';
import {OvenProgramSelect} from './oven-program-select';

export default {
  title: 'ui/pages/OvenProgramSelect',
  component: OvenProgramSelect,
  args: {programList: createProgramList(mockOvenPresets), defaultProgramId: 0},
  argTypes: {onSelect: {action: 'onSelect'}},
};

export const OvenProgramSelectStory = (args: ProgramSelectProps) => <OvenProgramSelect {...args} />;
