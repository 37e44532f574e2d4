/*
 * Asks for a new password twice and hands it to the owner once both fields pass their rules. The
 * form validates on every change and blur, which keeps the button in step with isValid. The rule
 * of the second field reads the first one, so the two are checked together.
 */
import {useForm} from 'react-hook-form';
import {validateBothPasswords, validatePassword} from '@/shared/lib/password-rules';
import {newPasswordInput, PasswordField} from '@/shared/ui/form';
import {Button} from '@/shared/ui/molecules';
import {FormPage} from '@/shared/ui/templates';

export type AccountPasswordCreateProps = {
  isLoading?: boolean;
  onSetPassword: (password: string) => void;
};

type Values = {firstPassword: string; secondPassword: string};

const isRepeated = (second: string, {firstPassword}: Values) => validateBothPasswords(firstPassword, second);

export const AccountPasswordCreate = ({isLoading, onSetPassword}: AccountPasswordCreateProps) => {
  // An edit of the first field has to trigger the second, whose earlier result would otherwise
  // stay. This waits until the second has text, so that nobody sees an error in a field they have
  // not reached.
  const {control, formState, getValues, handleSubmit, trigger} = useForm<Values>({
    mode: 'all',
    defaultValues: {firstPassword: '', secondPassword: ''},
  });
  // Validates again before calling onSetPassword, which matters for the keyboard's submit key: it
  // does not go through the disabled button.
  const submit = handleSubmit(({firstPassword}) => onSetPassword(firstPassword));
  return (
    <FormPage
      title="Придумайте новый пароль"
      subtitle="Код должен быть минимум 6 символов, и содержать букву и цифру"
      footer={
        <Button size="large" disabled={!formState.isValid} isLoading={isLoading} onPress={submit}>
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
        {...newPasswordInput}
      />
      <PasswordField
        control={control}
        name="secondPassword"
        rules={[isRepeated]}
        placeholder="Повторите пароль"
        {...newPasswordInput}
        onSubmitEditing={submit}
      />
    </FormPage>
  );
};
