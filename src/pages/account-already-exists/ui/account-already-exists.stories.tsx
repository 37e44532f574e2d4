/*
 * Storybook story for the page about a number that is already registered; both button handlers are
 * logged as actions, so nothing navigates.
 */
import type {ComponentProps} from 'react';
import {AccountAlreadyExists} from './account-already-exists';

export default {
  title: 'ui/pages/AccountAlreadyExists',
  component: AccountAlreadyExists,
  argTypes: {
    onRetryLogin: {action: 'onRetryLogin'},
    onUseAnotherNumber: {action: 'onUseAnotherNumber'},
  },
};

export const AccountAlreadyExistsStory = (args: ComponentProps<typeof AccountAlreadyExists>) => (
  <AccountAlreadyExists {...args} />
);
