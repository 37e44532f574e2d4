/*
 * Storybook story for the page that sets a new password; isLoading is left unset and the submitted
 * password is logged.
 */
import {AccountPasswordCreate, type AccountPasswordCreateProps} from './account-password-create';

export default {
  title: 'ui/pages/AccountPasswordCreate',
  component: AccountPasswordCreate,
  argTypes: {onSetPassword: {action: 'onSetPassword'}},
};

export const AccountPasswordCreateStory = (args: AccountPasswordCreateProps) => (
  <AccountPasswordCreate {...args} />
);
