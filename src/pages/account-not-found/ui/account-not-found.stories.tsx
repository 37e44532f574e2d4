/*
 * Storybook story for the page about a number that has no account; presses of both buttons are
 * logged as actions.
 */
import type {ComponentProps} from 'react';
import {AccountNotFound} from './account-not-found';

export default {
  title: 'ui/pages/AccountNotFound',
  component: AccountNotFound,
  argTypes: {
    onSwitchPhonePress: {action: 'onSwitchPhonePress'},
    onRegisterPress: {action: 'onRegisterPress'},
  },
};

export const AccountNotFoundStory = (args: ComponentProps<typeof AccountNotFound>) => (
  <AccountNotFound {...args} />
);
