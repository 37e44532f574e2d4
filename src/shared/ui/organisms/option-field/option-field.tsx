import type {PickerItem} from '@/shared/lib/picker-lists';
import {Picker} from '../picker';
import {SelectField, type SelectFieldProps} from '../select-field';

export type OptionFieldProps = Omit<SelectFieldProps, 'value' | 'onPress'> & {
  options: PickerItem[];
  /** Need not be among the options: an appliance may report what no person can choose. */
  value?: PickerItem;
  onSelect: (item: PickerItem) => void;
};

/** A field that shows one option of a list, and opens the list. */
export const OptionField = ({options, value, onSelect, ...field}: OptionFieldProps) => (
  <Picker
    data={options}
    value={value ?? nothing}
    onSelect={onSelect}
    render={open => <SelectField {...field} value={value?.label} onPress={open} />}
  />
);

const nothing: PickerItem = {label: '', value: ''};
