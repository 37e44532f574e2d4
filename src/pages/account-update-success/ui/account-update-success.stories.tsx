import {AccountUpdateSuccess, type AccountUpdateSuccessProps} from './account-update-success';

export default {
  title: 'ui/pages/AccountUpdateSuccess',
  component: AccountUpdateSuccess,
  argTypes: {onActionButtonPress: {action: 'onActionButtonPress'}},
};

export const AccountUpdateSuccessStory = (args: AccountUpdateSuccessProps) => (
  <AccountUpdateSuccess {...args} />
);
