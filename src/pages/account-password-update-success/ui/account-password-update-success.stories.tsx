/*
 * Storybook story for the page shown after a password change; its only handler, onAuthPress, is
 * logged as an action.
 */
import type {ComponentProps} from 'react';
import {AccountPasswordUpdateSuccess} from './account-password-update-success';

export default {
  title: 'ui/pages/AccountPasswordUpdateSuccess',
  component: AccountPasswordUpdateSuccess,
  argTypes: {onAuthPress: {action: 'onAuthPress'}},
};

export const AccountPasswordUpdateSuccessStory = (
  args: ComponentProps<typeof AccountPasswordUpdateSuccess>,
) => <AccountPasswordUpdateSuccess {...args} />;
