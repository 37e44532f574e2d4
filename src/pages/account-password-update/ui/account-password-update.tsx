/*
 * Changes a password: asks for the current one, a new one and its repeat, with the fields drawn
 * from a table of rows. The save button is handed up through setSubmitButton, so its place is up
 * to the owner.
 */
import type {ReactNode} from 'react';
import {useForm} from 'react-hook-form';
import {validateBothPasswords, validatePassword} from '@/shared/lib/password-rules';
import {newPasswordInput, PasswordField, type PasswordFieldProps} from '@/shared/ui/form';
import {SubmitButton} from '@/shared/ui/organisms';
import {FormPage} from '@/shared/ui/templates';

export type AccountPasswordUpdateProps = {
  isLoading: boolean;
  onSubmit: (passwords: Passwords) => void;
  setSubmitButton: (button: ReactNode) => void;
};

type Passwords = {currentPassword: string; newPassword: string};
/**
 * The repeat serves only the comparison and is left out of what onSubmit gets.
 */
type Values = Passwords & {repeatPassword: string};

const PLACEHOLDER = '●●●●●●●●●';

/**
 * A rule gets the value of its field and then all form values, which lets the repeat be compared
 * with newPassword. Anything but true from validateBothPasswords is replaced by one fixed message.
 */
const rows: PasswordFieldProps<Values>[] = [
  {name: 'currentPassword', label: 'Текущий пароль', autoComplete: 'current-password'},
  {name: 'newPassword', label: 'Новый пароль', rules: [validatePassword], ...newPasswordInput},
  {
    name: 'repeatPassword',
    label: 'Повторите пароль',
    ...newPasswordInput,
    rules: [
      (repeated, {newPassword}) =>
        validateBothPasswords(newPassword, repeated) === true || 'Пароли должны совпадать',
    ],
  },
];

export const AccountPasswordUpdate = ({isLoading, onSubmit, setSubmitButton}: AccountPasswordUpdateProps) => {
  // No mode is set, so react-hook-form first validates at submit. The button therefore follows
  // isDirty: it opens once a value differs from the empty defaults, and closes again if all fields
  // are cleared.
  const {control, formState, handleSubmit} = useForm<Values>({
    defaultValues: {currentPassword: '', newPassword: '', repeatPassword: ''},
  });
  return (
    <FormPage>
      {rows.map(row => (
        <PasswordField key={row.name} control={control} placeholder={PLACEHOLDER} {...row} />
      ))}
      <SubmitButton
        title="Сохранить"
        setButton={setSubmitButton}
        submitHandle={handleSubmit(({currentPassword, newPassword}) =>
          onSubmit({currentPassword, newPassword}),
        )}
        isDisabled={!formState.isDirty}
        isLoading={isLoading}
      />
    </FormPage>
  );
};
