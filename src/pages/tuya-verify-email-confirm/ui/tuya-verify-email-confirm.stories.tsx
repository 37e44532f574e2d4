/*
 * Shows the page for the mailed code, idle and with a sample address in its subtitle; a submitted
 * code appears as an action.
 */
import type {ComponentProps} from 'react';
import {TuyaVerifyEmailConfirm} from './tuya-verify-email-confirm';

export default {
  title: 'ui/pages/TuyaVerifyEmailConfirm',
  component: TuyaVerifyEmailConfirm,
  args: {isLoading: false, email: 'anna@example.com'},
  argTypes: {onSubmit: {action: 'onSubmit'}},
};

export const TuyaVerifyEmailConfirmStory = (args: ComponentProps<typeof TuyaVerifyEmailConfirm>) => (
  <TuyaVerifyEmailConfirm {...args} />
);
