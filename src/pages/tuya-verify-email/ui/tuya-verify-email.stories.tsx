/*
 * Shows the e-mail page as it is before an address is known; a submitted one appears as an action.
 */
import type {ComponentProps} from 'react';
import {TuyaVerifyEmail} from './tuya-verify-email';

export default {
  title: 'ui/pages/TuyaVerifyEmail',
  component: TuyaVerifyEmail,
  args: {isLoading: false, defaultEmail: ''},
  argTypes: {onSubmit: {action: 'onSubmit'}},
};

export const TuyaVerifyEmailStory = (args: ComponentProps<typeof TuyaVerifyEmail>) => (
  <TuyaVerifyEmail {...args} />
);
