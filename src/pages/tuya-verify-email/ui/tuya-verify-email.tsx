import {useEffect} from 'react';
import {useForm} from 'react-hook-form';
import {required, validateEmail} from '@/shared/lib/validators';
import {FormField} from '@/shared/ui/form';
import {Button} from '@/shared/ui/molecules';
import {FormPage} from '@/widgets/form-page';

export type TuyaVerifyEmailProps = {
  /** Takes the place of what was typed as soon as it is known. */
  defaultEmail: string;
  isLoading: boolean;
  onSubmit: (values: {email: string}) => void;
};

const rules = [required({message: 'Обязательно для заполнения'}), validateEmail()];

export const TuyaVerifyEmail = ({defaultEmail, isLoading, onSubmit}: TuyaVerifyEmailProps) => {
  const {control, handleSubmit, reset} = useForm({defaultValues: {email: defaultEmail}});
  useEffect(() => {
    if (defaultEmail) reset({email: defaultEmail});
  }, [defaultEmail, reset]);
  const submit = handleSubmit(onSubmit);
  return (
    <FormPage
      title="Регистрация"
      subtitle="Введите ваш e-mail для регистрации устройства. На данную почту придет проверочный код"
      footer={
        <Button size="large" isLoading={isLoading} onPress={submit}>
          Далее
        </Button>
      }
    >
      <FormField
        name="email"
        control={control}
        rules={rules}
        label="Email"
        placeholder="E-mail"
        maxLength={30}
        autoFocus
        keyboardType="email-address"
        autoCapitalize="none"
        autoComplete="email"
        onSubmitEditing={isLoading ? undefined : submit}
      />
    </FormPage>
  );
};
