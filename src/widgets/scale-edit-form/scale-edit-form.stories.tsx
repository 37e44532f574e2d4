/*
 * Shows the weight form with a plain button.
 */
import {Button} from '@/shared/ui/molecules';
import {ScaleEditForm, type ScaleEditFormProps} from './scale-edit-form';

export default {
  title: 'ui/pages/kitchen-scales/ScaleEditForm',
  component: ScaleEditForm,
  args: {
    // `disableSubmit` is left out, so this button can be pressed even before the weight has
    // changed.
    renderSubmit: ({handleSubmit}: {handleSubmit: () => void}) => (
      <Button onPress={handleSubmit}>Сохранить</Button>
    ),
  },
  argTypes: {onSubmit: {action: 'onSubmit'}},
};

export const ScaleEditFormStory = (args: ScaleEditFormProps) => <ScaleEditForm {...args} />;
