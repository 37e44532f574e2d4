/*
 * Storybook story for the profile page: nothing is loading and onRetry is absent, so the form
 * itself is drawn. The user data has no consent, which therefore comes from the empty profile.
 */
import {noop} from '@/shared/lib/handlers';
import {AccountUpdate, type AccountUpdateProps} from './account-update';

export default {
  title: 'pages/AccountUpdate',
  component: AccountUpdate,
  args: {
    isFormLoading: false,
    isDataSending: false,
    setSubmitButton: noop,
    userData: {firstName: 'Анна', lastName: 'Петрова', phoneNumber: '79001234567', email: 'anna@example.com'},
  },
  argTypes: {onSubmit: {action: 'onSubmit'}, onDeleteProfile: {action: 'onDeleteProfile'}},
};

export const AccountUpdateStory = (args: AccountUpdateProps) => <AccountUpdate {...args} />;
