import {useForm} from 'react-hook-form';
import {FormField, type FormFieldProps} from '@/shared/ui/form';
import {Button} from '@/shared/ui/molecules';
import {FormPage, type FormPageProps} from '@/shared/ui/templates';

export type TypeOnePageProps = Pick<FormPageProps, 'title' | 'subtitle'> &
  Omit<FormFieldProps<{typed: string}>, 'name' | 'control'> & {
    /** Fills the field as soon as it is known, unless something has been typed by then. */
    initial?: string;
    buttonTitle: string;
    /** Only something else than what the field starts with can be sent. */
    needsChange?: boolean;
    isLoading: boolean;
    onSubmit: (typed: string) => void;
  };

/** Has one thing typed, and hands it on. */
export const TypeOnePage = ({
  title,
  subtitle,
  initial = '',
  buttonTitle,
  needsChange = false,
  isLoading,
  onSubmit,
  ...field
}: TypeOnePageProps) => {
  const {control, formState, handleSubmit} = useForm({
    values: {typed: initial},
    resetOptions: {keepDirtyValues: true},
  });
  const submit = handleSubmit(({typed}) => onSubmit(typed));
  const isDisabled = needsChange && !formState.isDirty;
  return (
    <FormPage
      title={title}
      subtitle={subtitle}
      footer={
        <Button size="large" disabled={isDisabled} isLoading={isLoading} onPress={submit}>
          {buttonTitle}
        </Button>
      }
    >
      <FormField
        autoFocus
        {...field}
        name="typed"
        control={control}
        onSubmitEditing={isDisabled || isLoading ? undefined : submit}
      />
    </FormPage>
  );
};
