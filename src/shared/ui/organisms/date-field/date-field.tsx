import {EDateFormat, formatDate} from '@/shared/lib/dates';
import {DateTimePicker, type DateTimePickerProps} from '../datetime-picker';
import {SelectField, type SelectFieldProps, spoken} from '../select-field';

export type DateFieldProps = Omit<SelectFieldProps, 'value' | 'onPress'> &
  Omit<DateTimePickerProps, 'pressableNode'>;

/** A field that shows a day, or a time of day, and opens the picker for it. */
export const DateField = ({
  mode = 'date',
  value,
  minDate,
  maxDate,
  onSelect,
  isDisabled,
  ...field
}: DateFieldProps) => {
  const shown = {...field, value: value && formatDate(value, patterns[mode])};
  return (
    <DateTimePicker
      {...{mode, value, minDate, maxDate, onSelect, isDisabled}}
      aria-label={spoken(shown)}
      pressableNode={<SelectField {...shown} isDisabled={isDisabled} />}
    />
  );
};

const patterns = {date: EDateFormat.ddMonthyyyy, time: EDateFormat.HHmm};
