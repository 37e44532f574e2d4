import type {ReactNode} from 'react';
import {SubmitButton} from '@/shared/ui/organisms';
import {FormPage} from '@/widgets/form-page';
import {ChangePasswordForm, type Passwords} from './change-password-form';

export type AccountPasswordUpdateProps = {
  isLoading: boolean;
  onSubmit: (passwords: Passwords) => void;
  setSubmitButton: (button: ReactNode) => void;
};

export const AccountPasswordUpdate = ({isLoading, onSubmit, setSubmitButton}: AccountPasswordUpdateProps) => (
  <FormPage>
    <ChangePasswordForm
      onSubmit={onSubmit}
      renderSubmit={({handleSubmit, isSubmitDisabled}) => (
        <SubmitButton
          title="Сохранить"
          setButton={setSubmitButton}
          submitHandle={handleSubmit}
          isDisabled={isSubmitDisabled}
          isLoading={isLoading}
        />
      )}
    />
  </FormPage>
);
