/*
 * Storybook story for the page that changes a password; setSubmitButton is a noop, so the button
 * handed to the owner is dropped.
 */
import {noop} from '@/shared/lib/handlers';
import {AccountPasswordUpdate, type AccountPasswordUpdateProps} from './account-password-update';

export default {
  title: 'ui/pages/AccountPasswordUpdate',
  component: AccountPasswordUpdate,
  args: {isLoading: false, setSubmitButton: noop},
  argTypes: {onSubmit: {action: 'onSubmit'}},
};

export const AccountPasswordUpdateStory = (args: AccountPasswordUpdateProps) => (
  <AccountPasswordUpdate {...args} />
);
