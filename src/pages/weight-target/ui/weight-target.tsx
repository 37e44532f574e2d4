/*
 * Puts the shared weight form on a form page: the current goal becomes the form's `weight`,
 * `onCreate` becomes its `onSubmit`, and `isLoading` and `setSubmitButton` pass through as they
 * are.
 */
import {FormPage} from '@/shared/ui/templates';
import {WeightForm, type WeightFormProps} from '@/widgets/weight-form';

export type WeightTargetProps = Pick<WeightFormProps, 'isLoading' | 'setSubmitButton'> & {
  /** Grams, as `onCreate` gets them. */
  currentWeightGoal?: number | null;
  onCreate: (weight: number) => void;
};

export const WeightTarget = ({currentWeightGoal, onCreate, ...form}: WeightTargetProps) => (
  <FormPage>
    <WeightForm
      {...form}
      weight={currentWeightGoal}
      placeholder="Введите вес от 5 до 180 кг"
      onSubmit={onCreate}
    />
  </FormPage>
);
