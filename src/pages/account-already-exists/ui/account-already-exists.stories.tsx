import {AccountAlreadyExists, type AccountAlreadyExistsProps} from './account-already-exists';

export default {
  title: 'ui/pages/AccountAlreadyExists',
  component: AccountAlreadyExists,
  argTypes: {onRetryLogin: {action: 'onRetryLogin'}, onUseAnotherNumber: {action: 'onUseAnotherNumber'}},
};

export const AccountAlreadyExistsStory = (args: AccountAlreadyExistsProps) => (
  <AccountAlreadyExists {...args} />
);
