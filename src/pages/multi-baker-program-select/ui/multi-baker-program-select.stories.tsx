/*
 * Shows the program choice with a list made from the mock presets. The props type comes from the
 * widget, because the page is that same component under another name.
 */
import {createProgramList} from '@/entities/cooking';
import {mockMultiBakerPresets} from '@/entities/multi-baker';
import type {ProgramSelectProps} from '@/widgets/program-select';
import {MultiBakerProgramSelect} from './multi-baker-program-select';

export default {
  title: 'ui/pages/MultiBakerProgramSelect',
  component: MultiBakerProgramSelect,
  args: {programList: createProgramList(mockMultiBakerPresets), defaultProgramId: 0},
  argTypes: {onSelect: {action: 'onSelect'}},
};

export const OvenProgramSelectStory = (args: ProgramSelectProps) => <MultiBakerProgramSelect {...args} />;
