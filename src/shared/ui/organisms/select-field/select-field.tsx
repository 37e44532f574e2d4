import {Icon} from '../../atoms';
import {TextField, type TextFieldProps} from '../../molecules';
import {Trigger} from './trigger';

export type SelectFieldProps = Pick<TextFieldProps, 'label' | 'placeholder' | 'value' | 'sx'> & {
  error?: string;
  /** What the line under the field holds while there is no error; a blank keeps its height. */
  hint?: string;
  isDisabled?: boolean;
  /** Opens the choice. `DateTimePicker` listens to the field by itself. */
  onPress?: () => void;
};

/** A form field whose value is chosen, not typed: what `Picker` and `DateTimePicker` are opened with. */
export const SelectField = ({error, hint = ' ', isDisabled, onPress, ...fieldProps}: SelectFieldProps) => {
  const field = (
    <TextField
      {...fieldProps}
      disabled={isDisabled}
      editable={false}
      tabIndex={-1}
      startCaption={error || hint}
      hasError={Boolean(error)}
      endAndorment={<Icon name="IconArrowDownOff" color="disable" />}
    />
  );
  if (!onPress) return field;
  return (
    <Trigger aria-label={spoken(fieldProps)} isDisabled={isDisabled} onPress={onPress}>
      {field}
    </Trigger>
  );
};

/** What a screen reader calls the field. */
export const spoken = ({label, value}: Pick<SelectFieldProps, 'label' | 'value'>) =>
  [label, value].filter(Boolean).join(', ');
