import {FormProvider, useForm} from 'react-hook-form';
import {useOneAtATime} from '@/shared/lib/handlers';
import {Button} from '@/shared/ui/molecules';
import {FormPage} from '@/shared/ui/templates';
import {type PersonalData, PersonalDataForm} from '@/widgets/personal-data-form';

export type AccountPersonalCreateProps = {
  defaultPersonalDataValues: PersonalData;
  /** The button spins until it has ended. */
  onSubmit: (data: PersonalData) => unknown;
};

export const AccountPersonalCreate = ({defaultPersonalDataValues, onSubmit}: AccountPersonalCreateProps) => {
  const form = useForm({mode: 'onTouched', defaultValues: defaultPersonalDataValues});
  const {isValid, isSubmitting} = form.formState;
  const submit = useOneAtATime(form.handleSubmit(onSubmit));
  return (
    <FormPage
      title="Укажите ваши данные"
      footer={
        <Button size="large" disabled={!isValid} isLoading={isSubmitting} onPress={submit}>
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
