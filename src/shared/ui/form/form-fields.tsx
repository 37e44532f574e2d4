/*
 * Draws a form's text fields from a list, all bound to one `control`. The name serves as the key,
 * so a list may hold it only once.
 */
import type {Control, FieldValues} from 'react-hook-form';
import {FormField, type FormFieldProps} from './form-field';

export type FieldRow<Values extends FieldValues> = Omit<FormFieldProps<Values>, 'control'>;

/** The texts of a form, one row each. */
export const FormFields = <Values extends FieldValues>({
  control,
  rows,
}: {
  control: Control<Values>;
  rows: readonly FieldRow<Values>[];
}) => rows.map(row => <FormField key={row.name} control={control} {...row} />);
