import {type Control, type FieldPath, type FieldValues, useController} from 'react-hook-form';
import {TextField, type TextFieldProps} from '../molecules';

/** Answers a message when the value is wrong, and nothing or true when it is right. */
export type Rule<Values extends FieldValues> = (
  value: string,
  values: Values,
) => string | boolean | undefined;

export type FormFieldProps<Values extends FieldValues> = Omit<
  TextFieldProps,
  'ref' | 'value' | 'onBlur' | 'startCaption' | 'hasError'
> & {
  name: FieldPath<Values>;
  /** The first rule that is broken gives the message. */
  rules?: readonly Rule<Values>[];
  /** Of the form around it, unless given. */
  control?: Control<Values>;
  /** A message from elsewhere, for a value that breaks no rule. */
  error?: string;
  /** How the value reads in the field. */
  format?: (value: string) => string;
};

/** A text of a form. */
export const FormField = <Values extends FieldValues>({
  name,
  rules = [],
  control,
  error,
  format = String,
  onChange,
  ...input
}: FormFieldProps<Values>) => {
  const {field, fieldState} = useController({
    name,
    control,
    rules: {validate: (value, values) => firstMessage(rules, value, values)},
  });
  const message = fieldState.error?.message || error;
  return (
    <TextField
      {...input}
      ref={field.ref}
      value={format(field.value ?? '')}
      onBlur={field.onBlur}
      onChange={text => {
        field.onChange(text);
        onChange?.(text);
      }}
      startCaption={message || ' '} // a blank keeps the line's height
      hasError={Boolean(message)}
    />
  );
};

const firstMessage = <Values extends FieldValues>(
  rules: readonly Rule<Values>[],
  value: string,
  values: Values,
) => {
  for (const rule of rules) {
    const verdict = rule(value, values);
    if (verdict !== true && verdict !== undefined) return verdict;
  }
};
