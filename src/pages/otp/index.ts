export {OTP} from './ui/otp';
