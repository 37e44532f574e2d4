import {useEffect} from 'react';
import {type DefaultValues, type FieldValues, type UseFormProps, useForm} from 'react-hook-form';

/**
 * A form of what is there already, which another phone may change meanwhile. A field that nobody has touched follows
 * what is known. `handleChange` hands on the fields that were changed: whoever sends the others too would put back what
 * they were when the page opened.
 *
 * A save that has failed may have reached the cloud all the same, and then nothing is left to change: it can be pressed
 * again, and goes on.
 */
export const useChangeForm = <Values extends FieldValues>(
  known: Values,
  {hasFailed = false, ...options}: Pick<UseFormProps<Values>, 'mode'> & {hasFailed?: boolean} = {},
) => {
  const form = useForm<Values>({
    ...options,
    defaultValues: known as DefaultValues<Values>,
    values: known,
    resetOptions: {keepDirtyValues: true},
  });
  const {resetDefaultValues} = form;
  // Once it is saved, a field is no longer a changed one.
  // biome-ignore lint/correctness/useExhaustiveDependencies: what is known comes in a new record each time
  useEffect(() => resetDefaultValues(known), [resetDefaultValues, JSON.stringify(known)]);
  const {dirtyFields, isDirty} = form.formState;
  const handleChange = (onChange: (change: Partial<Values>) => void) =>
    form.handleSubmit(values => {
      const changed = Object.entries(values).filter(([name]) => name in dirtyFields);
      onChange(Object.fromEntries(changed) as Partial<Values>);
    });
  return {...form, handleChange, canSave: isDirty || hasFailed};
};
