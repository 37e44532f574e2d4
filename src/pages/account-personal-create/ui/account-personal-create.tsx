/*
 * Collects personal data for registration. The form is created here with the owner's starting
 * values and shared through FormProvider, so the button on this page and the fields in
 * PersonalDataForm work on one state.
 */
import {FormProvider, useForm} from 'react-hook-form';
import {Button} from '@/shared/ui/molecules';
import {FormPage} from '@/shared/ui/templates';
import {type PersonalData, PersonalDataForm} from '@/widgets/personal-data-form';

export type AccountPersonalCreateProps = {
  defaultPersonalDataValues: PersonalData;
  isLoading: boolean;
  onSubmit: (data: PersonalData) => void;
};

export const AccountPersonalCreate = ({
  defaultPersonalDataValues,
  isLoading,
  onSubmit,
}: AccountPersonalCreateProps) => {
  // With 'onTouched' a field shows its error after its first blur and is then checked at each
  // change, while isValid opens the button as soon as the rules pass.
  const form = useForm({mode: 'onTouched', defaultValues: defaultPersonalDataValues});
  const submit = form.handleSubmit(onSubmit);
  return (
    <FormPage
      title="Укажите ваши данные"
      footer={
        <Button size="large" disabled={!form.formState.isValid} isLoading={isLoading} onPress={submit}>
          Зарегистрироваться
        </Button>
      }
    >
      <FormProvider {...form}>
        <PersonalDataForm />
      </FormProvider>
    </FormPage>
  );
};
