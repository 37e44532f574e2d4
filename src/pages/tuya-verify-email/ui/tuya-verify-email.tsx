import {useForm} from 'react-hook-form';
import {required, validateEmail} from '@/shared/lib/validators';
import {FormField} from '@/shared/ui/form';
import {Button} from '@/shared/ui/molecules';
import {FormPage} from '@/shared/ui/templates';

export type TuyaVerifyEmailProps = {
  /** Fills the field as soon as it is known, unless something has been typed by then: the code goes there. */
  defaultEmail: string;
  isLoading: boolean;
  onSubmit: (values: {email: string}) => void;
};

const rules = [required({message: 'Обязательно для заполнения'}), validateEmail()];

export const TuyaVerifyEmail = ({defaultEmail, isLoading, onSubmit}: TuyaVerifyEmailProps) => {
  const {control, handleSubmit} = useForm({
    values: {email: defaultEmail},
    resetOptions: {keepDirtyValues: true},
  });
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
