import {AccountNotFound, type AccountNotFoundProps} from './account-not-found';

export default {
  title: 'ui/pages/AccountNotFound',
  component: AccountNotFound,
  argTypes: {
    onRegisterPress: {action: 'onRegisterPress'},
    onSwitchPhonePress: {action: 'onSwitchPhonePress'},
  },
};

export const AccountNotFoundStory = (args: AccountNotFoundProps) => <AccountNotFound {...args} />;
