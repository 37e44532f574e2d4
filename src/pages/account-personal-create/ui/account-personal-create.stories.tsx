/*
 * Storybook story for the page that takes personal data; the names and email start empty, while
 * the newsletter consent starts switched on.
 */
import {AccountPersonalCreate, type AccountPersonalCreateProps} from './account-personal-create';

export default {
  title: 'ui/pages/AccountPersonalCreate',
  component: AccountPersonalCreate,
  args: {
    defaultPersonalDataValues: {
      firstName: '',
      lastName: '',
      middleName: '',
      email: '',
      isAgreedForNewsletters: true,
    },
  },
  argTypes: {onSubmit: {action: 'onSubmit'}},
};

export const AccountPersonalCreateStory = (args: AccountPersonalCreateProps) => (
  <AccountPersonalCreate {...args} />
);
