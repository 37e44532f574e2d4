/*
 * Puts the scale edit form on a form page with the shared save button; callers give the unit and
 * onSubmit alone.
 */
import {FormPage} from '@/shared/ui/templates';
import {ScaleEditForm, type ScaleEditFormProps, saveButton} from '@/widgets/scale-edit-form';

export type KitchenScalesAddProductPageProps = Pick<ScaleEditFormProps, 'unit' | 'onSubmit'>;

export const KitchenScalesAddProductPage = (props: KitchenScalesAddProductPageProps) => (
  <FormPage>
    <ScaleEditForm {...props} renderSubmit={saveButton} />
  </FormPage>
);
