/*
 * Opens a saved weighing in the weight form and offers to delete it. Only the weight is handed
 * back; the date is just passed in.
 */
import type {WeightHistoryItem} from '@/entities/weight-history';
import {Button} from '@/shared/ui/molecules';
import {FormPage} from '@/shared/ui/templates';
import {WeightForm, type WeightFormProps} from '@/widgets/weight-form';

export type WeightHistoryUpdateProps = Pick<WeightFormProps, 'isLoading' | 'setSubmitButton'> & {
  weightItem: WeightHistoryItem;
  /** Gets grams. */
  onUpdate: (weight: number) => void;
  /**
   * Called straight from the button, past the form and its rules.
   */
  onDelete: () => void;
};

export const WeightHistoryUpdate = ({weightItem, onUpdate, onDelete, ...form}: WeightHistoryUpdateProps) => (
  <FormPage>
    <WeightForm {...form} weight={weightItem.weight} date={weightItem.date} onSubmit={onUpdate} />
    <Button variant="text" color="additional" onPress={onDelete}>
      Удалить запись
    </Button>
  </FormPage>
);
