/*
 * Wraps the weight form for a new entry and adds the date to the weight it submits.
 */
import {useState} from 'react';
import {FormPage} from '@/shared/ui/templates';
import {WeightForm, type WeightFormProps} from '@/widgets/weight-form';

export type WeightHistoryCreateProps = Pick<WeightFormProps, 'isLoading' | 'setSubmitButton'> & {
  onCreate: (weighing: {weight: number; date: Date}) => void;
};

/** A weighing of the moment in which the page was opened. */
export const WeightHistoryCreate = ({onCreate, ...form}: WeightHistoryCreateProps) => {
  // Made on the first render only, so the date shown is the one saved.
  const [date] = useState(() => new Date());
  return (
    <FormPage>
      <WeightForm {...form} date={date} onSubmit={weight => onCreate({weight, date})} />
    </FormPage>
  );
};
