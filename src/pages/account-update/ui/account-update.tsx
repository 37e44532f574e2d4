/*
 * Chooses what the profile page shows: a loading screen, or a page with the delete button around
 * either a retry notice or the form. Loading is checked first, so it wins even when onRetry is
 * given.
 */
import {Button} from '@/shared/ui/molecules';
import {FormPage, LoadingPageTemplate, NotLoaded} from '@/shared/ui/templates';
import {AccountUpdateForm, type AccountUpdateFormProps} from './account-update-form';

export type AccountUpdateProps = AccountUpdateFormProps & {
  isFormLoading: boolean;
  /** Given when the profile could not be had: an empty form would be saved over it. */
  onRetry?: () => void;
  onDeleteProfile: () => void;
};

/**
 * The delete button stays available under the retry notice too.
 */
export const AccountUpdate = ({isFormLoading, onRetry, onDeleteProfile, ...form}: AccountUpdateProps) => {
  if (isFormLoading) return <LoadingPageTemplate />;
  return (
    <FormPage
      footer={
        <Button size="large" variant="text" color="additional" onPress={onDeleteProfile}>
          Удалить аккаунт
        </Button>
      }
    >
      {onRetry ? <NotLoaded onRetry={onRetry} /> : <AccountUpdateForm {...form} />}
    </FormPage>
  );
};
