import {mockMultiCookerPresets} from '@/entities/multicooker';
import type {ProgramSelectProps} from '@/widgets/program-select';
import {createProgramList} from '../create-program-list';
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
