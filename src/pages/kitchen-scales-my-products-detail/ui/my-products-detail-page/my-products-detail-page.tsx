/*
 * Joins the product form to its save button. The form hands its submit handler and the disabled
 * flag to renderSubmit, and SubmitButton gets both together with the setter for the header.
 */
import type {ReactNode} from 'react';
import {SubmitButton} from '@/shared/ui/organisms';
import {FormPage} from '@/shared/ui/templates';
import {ProductEditForm, type ProductEditFormProps} from '../product-edit-form/product-edit-form';

export type MyProductsDetailPageProps = Pick<
  ProductEditFormProps,
  'initialValues' | 'onSubmit' | 'hasFailed'
> & {
  /** Those of the person's other products. */
  productNames: string[];
  /**
   * Goes to the button alone; the form is not told that a save is under way.
   */
  isLoading: boolean;
  setHeaderButton: (button: ReactNode) => void;
};

export const MyProductsDetailPage = ({
  productNames,
  isLoading,
  setHeaderButton,
  ...form
}: MyProductsDetailPageProps) => (
  <FormPage>
    <ProductEditForm
      {...form}
      existedNames={productNames}
      renderSubmit={({handleSubmit, disableSubmit}) => (
        <SubmitButton
          title="Сохранить"
          submitHandle={handleSubmit}
          setButton={setHeaderButton}
          isDisabled={disableSubmit}
          isLoading={isLoading}
        />
      )}
    />
  </FormPage>
);
