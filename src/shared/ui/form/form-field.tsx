/*
 * Binds a text field to one value of a form. What is typed goes through `parse` into the form and
 * then to the caller's `onChange`; what the form holds comes back through `format`.
 */
import {useCallback} from 'react';
import type {FieldValues} from 'react-hook-form';
import type {TextInput} from 'react-native';
import {TextField, type TextFieldProps} from '../molecules';
import {type FormValueProps, useFormValue} from './use-form-value';

export type FormFieldProps<Values extends FieldValues> = FormValueProps<Values, string> &
  Omit<TextFieldProps, 'ref' | 'value' | 'onBlur' | 'startCaption' | 'hasError'> & {
    ref?: (input: TextInput | null) => void;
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
  ref,
  ...input
}: FormFieldProps<Values>) => {
  // A missing value reads as an empty string, so `format` needn't handle null.
  const field = useFormValue({name, rules, control, error}, '');
  const holdInForm = field.ref;
  // The form and the caller both need the input. React detaches a ref function that has changed
  // and attaches the new one, so this one stays the same while both refs do.
  const hold = useCallback(
    (input: TextInput | null) => {
      holdInForm(input);
      ref?.(input);
    },
    [holdInForm, ref],
  );
  return (
    <TextField
      {...input}
      ref={hold}
      value={format(field.value)}
      onBlur={field.onBlur}
      onChange={typed => {
        // The field shows what the form keeps: with a `parse` that trims, a blank typed at the end
        // is gone at once.
        const text = parse(typed);
        field.onChange(text);
        onChange?.(text);
      }}
      startCaption={field.message || ' '} // a blank keeps the line's height
      hasError={Boolean(field.message)}
    />
  );
};
