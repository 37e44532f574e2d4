import {
  AccountPasswordUpdateSuccess,
  type AccountPasswordUpdateSuccessProps,
} from './account-password-update-success';

export default {
  title: 'ui/pages/AccountPasswordUpdateSuccess',
  component: AccountPasswordUpdateSuccess,
  argTypes: {onAuthPress: {action: 'onAuthPress'}},
};

export const AccountPasswordUpdateSuccessStory = (args: AccountPasswordUpdateSuccessProps) => (
  <AccountPasswordUpdateSuccess {...args} />
);
