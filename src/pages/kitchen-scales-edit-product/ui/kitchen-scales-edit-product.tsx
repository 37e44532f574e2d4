/*
 * Shows the scale edit form with the shared save button; callers may set its other props, but not
 * renderSubmit.
 */
import {FormPage} from '@/shared/ui/templates';
import {ScaleEditForm, type ScaleEditFormProps, saveButton} from '@/widgets/scale-edit-form';

export type KitchenScalesEditProductProps = Omit<ScaleEditFormProps, 'renderSubmit'>;

export const KitchenScalesEditProduct = (props: KitchenScalesEditProductProps) => (
  <FormPage>
    <ScaleEditForm {...props} renderSubmit={saveButton} />
  </FormPage>
);
