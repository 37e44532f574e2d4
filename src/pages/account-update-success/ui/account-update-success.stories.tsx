/*
 * Storybook story for the page that confirms changed profile data; its single button is logged as
 * an action.
 */
import type {ComponentProps} from 'react';
import {AccountUpdateSuccess} from './account-update-success';

export default {
  title: 'ui/pages/AccountUpdateSuccess',
  component: AccountUpdateSuccess,
  argTypes: {onActionButtonPress: {action: 'onActionButtonPress'}},
};

export const AccountUpdateSuccessStory = (args: ComponentProps<typeof AccountUpdateSuccess>) => (
  <AccountUpdateSuccess {...args} />
);
