export {codeIn} from './ui/code';
export {OTP} from './ui/otp';
