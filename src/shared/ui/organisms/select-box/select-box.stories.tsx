/*
 * Shows the selection page with fourteen devices, the seventh of them selected.
 */
import {SelectBox, type SelectBoxProps} from './select-box';

/**
 * Counting from 16 gives each id a two-digit hexadecimal end, from 10 to 1D, so the ids differ and
 * have one length.
 */
const items = Array.from({length: 14}, (_, index) => ({
  id: `6F1C2A90-4B7E-4D35-9A68-0E5D3C7B1F${(index + 16).toString(16).toUpperCase()}`,
  title: 'Умное устройство',
  description: 'CORKETTLE_A350V',
}));

export default {
  title: 'ui/organisms/SelectBox',
  component: SelectBox,
  args: {isMultiSelect: false, isLoading: false, items, defaultIds: items.slice(6, 7).map(({id}) => id)},
  argTypes: {onSelect: {action: 'onSelect'}},
};

export const SelectBoxStory = (args: SelectBoxProps) => <SelectBox {...args} />;
