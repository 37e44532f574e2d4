import type {FieldValues} from 'react-hook-form';
import type {PickerItem} from '@/shared/lib/picker-lists';
import {type FormValueProps, useFormValue} from '../../form';
import {DateField, type DateFieldProps} from '../date-field';
import {OptionField, type OptionFieldProps} from '../option-field';

type Picked = 'value' | 'onSelect' | 'error';

type PickerFieldProps<Values extends FieldValues> =
  | (FormValueProps<Values, PickerItem | undefined> & Omit<OptionFieldProps, Picked>)
  | (FormValueProps<Values, Date | undefined> & Omit<DateFieldProps, Picked>);

/**
 * A value of a form that is chosen, not typed: with `options` one of them, else a `Date`, whose `mode` says whether it
 * is a day or a time of day.
 *
 *     <PickerField name="sex" label="Пол" placeholder="Выберите пол" options={sexTypes} rules={[validatePickerValue]} />
 *     <PickerField name="birthDate" label="Дата рождения" maxDate={MAX_DATE} />
 */
export const PickerField = <Values extends FieldValues>(props: PickerFieldProps<Values>) => {
  const {name, rules, control, error, ...field} = props;
  const form = {name, rules, control, error} as FormValueProps<Values, unknown>;
  const {value, onChange, message} = useFormValue(form, undefined);
  const picked = {onSelect: onChange, error: message};
  return 'options' in field ? (
    <OptionField {...field} {...picked} value={value as PickerItem | undefined} />
  ) : (
    <DateField {...field} {...picked} value={value as Date | undefined} />
  );
};
