import type {ReactNode} from 'react';
import type {Profile} from '@/entities/profile';
import {Button} from '@/shared/ui/molecules';
import {SubmitButton} from '@/shared/ui/organisms';
import {LoadingPageTemplate} from '@/shared/ui/templates';
import {FormPage} from '@/widgets/form-page';
import {AccountUpdateForm} from './account-update-form';

export type AccountUpdateProps = {
  userData?: Partial<Profile>;
  isFormLoading: boolean;
  isDataSending: boolean;
  onSubmit: (profile: Profile) => void;
  onDeleteProfile: () => void;
  setSubmitButton: (button: ReactNode) => void;
};

export const AccountUpdate = ({
  userData,
  isFormLoading,
  isDataSending,
  onSubmit,
  onDeleteProfile,
  setSubmitButton,
}: AccountUpdateProps) => {
  if (isFormLoading) return <LoadingPageTemplate />;
  return (
    <FormPage
      footer={
        <Button size="large" variant="text" color="additional" onPress={onDeleteProfile}>
          Удалить аккаунт
        </Button>
      }
    >
      <AccountUpdateForm
        userData={userData}
        onSubmit={onSubmit}
        render={({handleSubmit, isSubmitDisabled}) => (
          <SubmitButton
            title="Сохранить"
            setButton={setSubmitButton}
            submitHandle={handleSubmit}
            isDisabled={isSubmitDisabled}
            isLoading={isDataSending}
          />
        )}
      />
    </FormPage>
  );
};
