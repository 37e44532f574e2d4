/*
 * Storybook entry for the bare form: no names are taken, and nothing is drawn as its submit
 * button.
 */
import {noop} from '@/shared/lib/handlers';
import {ProductEditForm, type ProductEditFormProps} from './product-edit-form';

export default {
  title: 'ui/pages/kitchen-scales/ProductEditForm',
  component: ProductEditForm,
  args: {existedNames: [], renderSubmit: noop},
};

export const ProductEditFormStory = (args: ProductEditFormProps) => <ProductEditForm {...args} />;
