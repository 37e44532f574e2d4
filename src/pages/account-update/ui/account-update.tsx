import {Button} from '@/shared/ui/molecules';
import {FormPage, LoadingPageTemplate} from '@/shared/ui/templates';
import {AccountUpdateForm, type AccountUpdateFormProps} from './account-update-form';

export type AccountUpdateProps = AccountUpdateFormProps & {
  isFormLoading: boolean;
  onDeleteProfile: () => void;
};

export const AccountUpdate = ({isFormLoading, onDeleteProfile, ...form}: AccountUpdateProps) => {
  if (isFormLoading) return <LoadingPageTemplate />;
  return (
    <FormPage
      footer={
        <Button size="large" variant="text" color="additional" onPress={onDeleteProfile}>
          Удалить аккаунт
        </Button>
      }
    >
      <AccountUpdateForm {...form} />
    </FormPage>
  );
};
