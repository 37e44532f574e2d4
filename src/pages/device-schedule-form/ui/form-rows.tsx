/*
 * Ties pickers to react-hook-form fields, one row for a time and one for a choice from a list.
 * Each row shows the field's present value as its caption and writes the picked value back, so the
 * form stays the only owner of the values.
 */
import {type Control, type FieldPathByValue, type FieldValues, useController} from 'react-hook-form';
import {EDateFormat, formatDate} from '@/shared/lib/dates';
import type {PickerItem} from '@/shared/lib/picker-lists';
import {validatePickerValue} from '@/shared/lib/validators';
import {TextItem} from '@/shared/ui/molecules';
import {DateTimePicker, Picker} from '@/shared/ui/organisms';

type RowProps<Values extends FieldValues, Value> = {
  control: Control<Values>;
  /**
   * Limits the name to fields holding this type of value, so a time row cannot be bound to a
   * choice.
   */
  name: FieldPathByValue<Values, Value>;
  title: string;
};

const NOT_CHOSEN = 'Не указано';

export const TimeRow = <Values extends FieldValues>({control, name, title}: RowProps<Values, Date>) => {
  const {field} = useController({control, name, rules: {required: true}});
  // An empty field skips formatting, and the caption then falls back to NOT_CHOSEN.
  const time = field.value && formatDate(field.value, EDateFormat.HHmm);
  return (
    <DateTimePicker
      mode="time"
      value={field.value}
      onSelect={field.onChange}
      pressableNode={<TextItem isBlock withChevron title={title} subCaption={time || NOT_CHOSEN} />}
    />
  );
};

type ChoiceRowProps<Values extends FieldValues> = RowProps<Values, PickerItem> & {
  /** The first stands for "not chosen yet". */
  options: PickerItem[];
  /** Hears of each choice, also of the same again. */
  onChoose?: (item: PickerItem) => void;
};

export const ChoiceRow = <Values extends FieldValues>({
  control,
  name,
  title,
  options,
  onChoose,
}: ChoiceRowProps<Values>) => {
  const {field} = useController({control, name, rules: {validate: validatePickerValue}});
  // Undefined when the form was given no default for this field.
  const chosen: PickerItem | undefined = field.value;
  const choose = (item: PickerItem) => {
    // The field is updated first, so the form already holds the choice if onChoose leaves the
    // page.
    field.onChange(item);
    onChoose?.(item);
  };
  return (
    <Picker
      data={options}
      value={options[0] ?? {label: NOT_CHOSEN, value: ''}}
      onSelect={choose}
      render={open => (
        <TextItem isBlock withChevron title={title} subCaption={chosen?.label ?? NOT_CHOSEN} onPress={open} />
      )}
    />
  );
};
