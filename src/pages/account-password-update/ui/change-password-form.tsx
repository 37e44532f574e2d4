/*
 * Draws the three fields of a password change and leaves the submit control to the caller. The
 * caller's renderSubmit gets the submit function and a disabled flag, and what it returns is drawn
 * below the fields.
 */
import type {ReactNode} from 'react';
import {useForm} from 'react-hook-form';
import {validateBothPasswords, validatePassword} from '@/shared/lib/password-rules';
import {PasswordField, type PasswordFieldProps} from '@/shared/ui/form';

export type Passwords = {currentPassword: string; newPassword: string};
type Values = Passwords & {repeatPassword: string};

export type ChangePasswordFormProps = {
  onSubmit: (passwords: Passwords) => void;
  /** Draws what submits the form, below the fields. */
  renderSubmit: (control: {handleSubmit: () => void; isSubmitDisabled: boolean}) => ReactNode;
};

const PLACEHOLDER = '●●●●●●●●●';

/**
 * The order here is the order on the screen, and name also serves as the React key, so it must
 * stay unique. The rule of the repeat takes all form values as its second argument to reach
 * newPassword.
 */
const rows: PasswordFieldProps<Values>[] = [
  {name: 'currentPassword', label: 'Текущий пароль', autoComplete: 'current-password', hint: ''},
  {name: 'newPassword', label: 'Новый пароль', autoComplete: 'new-password', rules: [validatePassword]},
  {
    name: 'repeatPassword',
    label: 'Повторите пароль',
    autoComplete: 'new-password',
    hint: '',
    rules: [
      (repeated, {newPassword}) =>
        validateBothPasswords(newPassword, repeated) === true || 'Пароли должны совпадать',
    ],
  },
];

export const ChangePasswordForm = ({onSubmit, renderSubmit}: ChangePasswordFormProps) => {
  // Validation waits for the first submit, so isSubmitDisabled tells only that nothing differs
  // from the empty defaults, not that the values are valid.
  const {control, formState, handleSubmit} = useForm<Values>({
    defaultValues: {currentPassword: '', newPassword: '', repeatPassword: ''},
  });
  // Calls onSubmit only when all rules pass, and picks two values so that repeatPassword stays
  // inside the form.
  const submit = handleSubmit(({currentPassword, newPassword}) => onSubmit({currentPassword, newPassword}));
  return (
    <>
      {rows.map(row => (
        <PasswordField key={row.name} control={control} placeholder={PLACEHOLDER} {...row} />
      ))}
      {renderSubmit({handleSubmit: submit, isSubmitDisabled: !formState.isDirty})}
    </>
  );
};
