import {useForm} from 'react-hook-form';
import {required} from '@/shared/lib/validators';
import {FormField} from '@/shared/ui/form';
import {Button} from '@/shared/ui/molecules';
import {FormPage} from '@/shared/ui/templates';

export type TuyaVerifyEmailConfirmProps = {
  /** Where the code was sent. */
  email: string;
  isLoading: boolean;
  onSubmit: (values: {code: string}) => void;
};

const rules = [required({message: 'Обязательно для заполнения'})];

export const TuyaVerifyEmailConfirm = ({email, isLoading, onSubmit}: TuyaVerifyEmailConfirmProps) => {
  const {control, handleSubmit} = useForm({defaultValues: {code: ''}});
  const submit = handleSubmit(onSubmit);
  return (
    <FormPage
      title="Введите проверочный код"
      subtitle={`Мы отправили письмо с кодом на указанную вами почту ${email}`}
      footer={
        <Button size="large" isLoading={isLoading} onPress={submit}>
          Далее
        </Button>
      }
    >
      <FormField
        name="code"
        control={control}
        rules={rules}
        placeholder="Введите код"
        maxLength={20}
        autoFocus
        autoCapitalize="none"
        onSubmitEditing={isLoading ? undefined : submit}
      />
    </FormPage>
  );
};
