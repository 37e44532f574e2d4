import {useForm} from 'react-hook-form';
import {useOneAtATime} from '@/shared/lib/handlers';
import {validateBothPasswords, validatePassword} from '@/shared/lib/password-rules';
import {PasswordField} from '@/shared/ui/form';
import {Button} from '@/shared/ui/molecules';
import {FormPage} from '@/shared/ui/templates';

export type AccountPasswordCreateProps = {
  /** The button spins until it has ended. */
  onSetPassword: (password: string) => unknown;
};

type Values = {firstPassword: string; secondPassword: string};

const isRepeated = (second: string, {firstPassword}: Values) => validateBothPasswords(firstPassword, second);

export const AccountPasswordCreate = ({onSetPassword}: AccountPasswordCreateProps) => {
  const {control, formState, getValues, handleSubmit, trigger} = useForm<Values>({
    mode: 'all',
    defaultValues: {firstPassword: '', secondPassword: ''},
  });
  const submit = useOneAtATime(handleSubmit(({firstPassword}) => onSetPassword(firstPassword)));
  return (
    <FormPage
      title="Придумайте новый пароль"
      subtitle="Код должен быть минимум 6 символов, и содержать букву и цифру"
      footer={
        <Button
          size="large"
          disabled={!formState.isValid}
          isLoading={formState.isSubmitting}
          onPress={submit}
        >
          Далее
        </Button>
      }
    >
      <PasswordField
        control={control}
        name="firstPassword"
        rules={[validatePassword]}
        onChange={() => getValues('secondPassword') && trigger('secondPassword')}
        placeholder="Придумайте пароль"
        autoComplete="new-password"
      />
      <PasswordField
        control={control}
        name="secondPassword"
        rules={[isRepeated]}
        placeholder="Повторите пароль"
        autoComplete="new-password"
        onSubmitEditing={submit}
      />
    </FormPage>
  );
};
