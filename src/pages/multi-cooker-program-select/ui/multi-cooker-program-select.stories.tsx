/*
 * Shows the program selection page with rows that createProgramList makes from the mock presets.
 * Program 0 is the default, loading is off, and each choice is logged as an action.
 */
import {createProgramList} from '@/entities/cooking';
import {mockMultiCookerPresets} from '@/entities/multi-cooker';
import type {ProgramSelectProps} from '@/widgets/program-select';
import {MultiCookerProgramSelect} from './multi-cooker-program-select';

export default {
  title: 'ui/pages/MultiCookerProgramSelect',
  component: MultiCookerProgramSelect,
  args: {programList: createProgramList(mockMultiCookerPresets), defaultProgramId: 0, isLoading: false},
  argTypes: {onSelect: {action: 'onSelect'}},
};

export const MultiCookerProgramSelectStory = (args: ProgramSelectProps) => (
  <MultiCookerProgramSelect {...args} />
);
