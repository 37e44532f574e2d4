/*
 * Shows the code page with a masked phone number and a minute's wait before resending.
 */
import {OTP, type OTPProps} from './otp';

export default {
  title: 'pages/OTP',
  component: OTP,
  args: {phone: '**67', isLoading: false, resendTimeoutSec: 60},
  argTypes: {onEnterCode: {action: 'onEnterCode'}, onResend: {action: 'onResend'}},
};

export const OtpStory = (args: OTPProps) => <OTP {...args} />;
