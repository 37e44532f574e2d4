import type {FieldValues} from 'react-hook-form';
import {TextField, type TextFieldProps} from '../molecules';
import {type FormValueProps, useFormValue} from './use-form-value';

export type FormFieldProps<Values extends FieldValues> = FormValueProps<Values, string> &
  Omit<TextFieldProps, 'ref' | 'value' | 'onBlur' | 'startCaption' | 'hasError'> & {
    /** How the value reads in the field. */
    format?: (value: string) => string;
    /** What the form keeps of the typed text. */
    parse?: (text: string) => string;
  };

/** A text of a form. */
export const FormField = <Values extends FieldValues>({
  name,
  rules,
  control,
  error,
  format = String,
  parse = String,
  onChange,
  ...input
}: FormFieldProps<Values>) => {
  const field = useFormValue({name, rules, control, error}, '');
  return (
    <TextField
      {...input}
      ref={field.ref}
      value={format(field.value)}
      onBlur={field.onBlur}
      onChange={typed => {
        const text = parse(typed);
        field.onChange(text);
        onChange?.(text);
      }}
      startCaption={field.message || ' '} // a blank keeps the line's height
      hasError={Boolean(field.message)}
    />
  );
};
