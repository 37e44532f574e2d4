/*
 * Shows TextField in three forms: plain, multiline and with an icon at each end. The shared args
 * supply the texts, and what a story sets after spreading them cannot be changed by an arg.
 */
import {Icon} from '../../atoms';
import {TextField, type TextFieldProps} from './text-field';

export default {
  title: 'ui/molecules/TextField',
  component: TextField,
  args: {label: 'Label', startCaption: 'Required field', endCaption: '10.12.22', hasError: false},
};

export const TextFieldStory = (args: TextFieldProps) => <TextField sx={{mx: 2}} {...args} />;

export const TextFieldMultilineStory = (args: TextFieldProps) => (
  <TextField sx={{mx: 2}} {...args} multiline inputHeight={200} />
);

export const TextFieldAndormentsStory = (args: TextFieldProps) => (
  <TextField
    sx={{mx: 2}}
    {...args}
    startAndorment={<Icon name="IconStarOff" size={24} />}
    endAndorment={<Icon name="IconInformationAttentionTriangle" size={24} />}
  />
);
